/**
 * Czech wording for a prompt that offers to improve the network's connection settings.
 */
export default {
  title: 'K dispozici je rychlejší spojení',
  hint: 'Aktualizujte nastavení spojení, aby zařízení reagovala rychleji a spolehlivěji.',
  button: 'Optimalizovat síť',
};
