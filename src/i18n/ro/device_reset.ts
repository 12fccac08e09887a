/**
 * Supplies the Romanian texts for resetting a device: instructions, a confirmation naming it
 * through {{deviceName}}, and the sending or failure message. The help asks for three seconds in
 * the list before tapping.
 */
export default {
  title: 'Resetează un dispozitiv',
  help: {
    title: 'Ajutor',
    description:
      'Oprește și repornește alimentarea dispozitivului. După ce stă în listă cel puțin trei secunde, atinge-l. Merge cu baterie? Ține apăsat unul dintre butoane, ca să nu adoarmă.',
    button_title: 'Află mai multe',
  },
  question: {
    title: 'Resetezi dispozitivul {{deviceName}}?',
    text: 'Dispozitivul va ieși din rețeaua lui și va uita toate setările.',
  },
  sending: 'Se trimite comanda către {{deviceName}}...',
  not_sent: 'Comanda nu a fost trimisă. Pornește Bluetooth și atinge din nou dispozitivul.',
};
