/** The phones of tests speak English, whatever the language of the computer: they read the app's texts. */
Object.defineProperty(navigator, 'languages', { value: ['en-US'], configurable: true });
