import { browserRoles } from "./browserRoles";

/** The names by which React Native knows what a control is. */
export const AppAccessibilityRole = {
  button: "button",
  header: "header",
  imageButton: "imagebutton",
  link: "link",
  image: "image",
  search: "search",
  tab: "tab",
  radio: "radio",
  comboBox: "combobox",
  switch: "switch",
  checkBox: "checkbox",
  menu: "menu",
  progressbar: "progressbar",
  ...browserRoles,
} as const;
