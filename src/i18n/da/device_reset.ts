/**
 * Supplies the Danish text for resetting a device: help, a confirmation question, a sending notice
 * and a failure notice. The question and the sending notice need {{deviceName}}, whereas not_sent
 * names no device and can be shown without one. The help text covers battery-powered devices
 * separately, because they must be kept awake by holding a button.
 */
export default {
  title: 'Nulstil enhed',
  help: {
    title: 'Hjælp',
    description:
      'Sluk for strømmen til enheden, og tænd igen. Tryk på den, når den har været på listen i mindst tre sekunder. Batteridrevet? Hold en af dens knapper nede, så den holder sig vågen.',
    button_title: 'Få mere information',
  },
  question: {
    title: 'Nulstil {{deviceName}}?',
    text: 'Enheden forlader sit netværk og glemmer alle sine indstillinger.',
  },
  sending: 'Sender kommandoen til {{deviceName}}...',
  not_sent: 'Kommandoen blev ikke sendt. Slå Bluetooth til, og tryk på enheden igen.',
};
