import { configure } from "mobx";

// Stores are assigned to from everywhere, without actions.
configure({ enforceActions: "never" });
