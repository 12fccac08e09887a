/** How far the writing of a module, or of all modules of a device, has got. */
export type ModuleConfigurationState =
  | { readonly type: 'idle' | 'loading' | 'addingDevicesToGroup' | 'success' }
  | { readonly type: 'error'; readonly cause: unknown };
