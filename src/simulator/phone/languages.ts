/** The user's languages, the preferred first. A browser may name one that is none, such as "C". */
export const phoneLanguages = (): Intl.Locale[] =>
  navigator.languages.flatMap((tag) => {
    try {
      return new Intl.Locale(tag);
    } catch {
      return [];
    }
  });
