/** It knows no button that is an image, and a menu is there what holds the entries, not an entry. */
export const browserRoles = { imageButton: "button", menu: "button" };
