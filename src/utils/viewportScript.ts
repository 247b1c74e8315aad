/** For a web view: fits a page that was made for a desk to the phone's width. The user can still zoom. */
export const viewportScript = (initialScale: number) => `(function () {
  var meta = document.createElement("meta");
  meta.name = "viewport";
  meta.content = "width=device-width, initial-scale=${initialScale}, maximum-scale=1.0, user-scalable=yes";
  document.head.appendChild(meta);
})();
true;`;
