/**
 * Guides the user through resetting a device: pick it from the list, confirm, then see the sending
 * or failure message. The three-second wait also appears in the ota help in advanced_settings.ts,
 * so keep both in step.
 */
export default {
  title: "Réinitialiser l'appareil",
  help: {
    title: 'Aide',
    description:
      "Coupez puis rétablissez l'alimentation de l'appareil. Quand il est dans la liste depuis au moins trois secondes, touchez-le. Appareil à piles ? Maintenez l'un de ses boutons enfoncé pour qu'il reste éveillé.",
    button_title: 'En savoir plus',
  },
  question: {
    title: 'Réinitialiser {{deviceName}} ?',
    text: "L'appareil quittera son réseau et oubliera tous ses réglages.",
  },
  sending: 'Envoi de la commande à {{deviceName}}...',
  not_sent: "La commande n'a pas été envoyée. Activez le Bluetooth, puis touchez à nouveau l'appareil.",
};
