/** Partners' legal pages carry the icon of a print button, in one of two spellings. */
const printIcons = [
  `<img\n${" ".repeat(20)}src="/Partner/_Default/printer_icon.gif" alt="Print this Page" />`,
  '<img src="/Partner/_Default/printer_icon.gif" alt="Print this Page"/>',
];

export const withoutPrintIcon = (document: string) =>
  printIcons.reduce((html, icon) => html.replace(icon, ""), document);
