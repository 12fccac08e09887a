/** A part that is wired to these ports, whatever the user chooses for the others. */
export const onPorts = <const Type extends string>(type: Type, ...ports: number[]) => ({
  type,
  ports,
  configurable: false,
  skipCreation: null,
});
