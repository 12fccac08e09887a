/** An element of the page, above all that the app draws. */
export function element<Name extends 'dialog' | 'div' | 'button' | 'style' | 'h2' | 'p' | 'input'>(
  name: Name,
  className: string,
  text = '',
): HTMLElementTagNameMap[Name] {
  const view = document.createElement(name);
  view.className = className;
  view.textContent = text;
  return view;
}
