/**
 * Supplies the Romanian title, hint and button offering better connection settings.
 */
export default {
  title: 'Conexiune mai rapidă disponibilă',
  hint: 'Actualizează setările de conexiune, ca dispozitivele să reacționeze mai repede și mai sigur.',
  button: 'Optimizează rețeaua',
};
