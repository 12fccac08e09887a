/**
 * Types each imported CSS module as a map of class names.
 */
declare module '*.module.css' {
  const classes: Readonly<Record<string, string>>;
  export default classes;
}
