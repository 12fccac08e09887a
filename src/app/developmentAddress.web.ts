export const asksForDevelopment = (): boolean => new URLSearchParams(location.search).has('development');
