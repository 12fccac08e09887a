export default {
  add_title: 'Ajouter un interrupteur EnOcean',
  add_button: 'Ajouter un interrupteur EnOcean',
  selection: {
    title: 'EnOcean',
    description:
      'Les interrupteurs EnOcean fonctionnent sans fil et sans pile. Un interrupteur double a deux bascules côte à côte.',
    single: 'Interrupteur EnOcean',
    double: 'Interrupteur EnOcean double',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: "Nom de l'interrupteur",
  },
  position: {
    title: 'Emplacement',
    instructions:
      "Placez l'interrupteur là où vous voulez l'utiliser.\nIl doit être près de l'appareil qui reçoit son signal.",
  },
  parent: {
    title: 'Appareil récepteur',
    description: "Quel appareil doit recevoir le signal de l'interrupteur ? Choisissez-en un à proximité.",
    config_error: "Cet appareil n'accepte pas d'interrupteur EnOcean",
    almost: 'Presque terminé',
    ready:
      "L'appareil peut maintenant recevoir le signal d'un interrupteur. Indiquez-lui ensuite lequel est le vôtre.",
    count: 'Interrupteurs EnOcean : {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Scanner le QR code',
    instructions: "Scannez le QR code au dos de l'interrupteur",
    teach_in_instead: 'Pas de QR code ? Utilisez les boutons',
    teaching: "Ajout de l'interrupteur...",
    wrong_code: "Ce code correspond à autre chose. Scannez celui qui est au dos de l'interrupteur.",
    no_answer: "L'appareil récepteur n'a pas répondu. Scannez à nouveau le code.",
  },
  teach_in: {
    title: 'Apprentissage',
    instructions_single:
      "Maintenez deux fois le bouton du haut enfoncé, pendant les durées indiquées ici. Si l'appli ne continue pas, recommencez.",
    instructions_double:
      "Maintenez deux fois le bouton en haut à gauche enfoncé, pendant les durées indiquées ici. Si l'appli ne continue pas, recommencez.",
    seconds: '{{seconds}} secondes',
    second: '1 seconde',
    scan_instead: 'Scanner plutôt le QR code',
  },
  orientation: {
    title: 'Orientation',
    missing: "L'interrupteur attend encore un appui pour fonctionner",
    instructions: "Appuyez sur le bouton mis en évidence, pour que l'interrupteur sache où est le haut",
  },
  room: {
    title: 'Pièce',
  },
};
