export default {
  title: "Mettre à jour l'appareil",
  search: "Recherche de l'appareil",
  successful: 'Mise à jour réussie',
  failure: 'Échec de la mise à jour',
  location: "Allez près de l'appareil",
  time: 'Attendez la mise à jour',
  procedure_overview: 'Comment ça marche',
  search_hint: "Attendez qu'il soit connecté",
  successful_hint: 'Profitez de votre appareil mis à jour !',
  failure_hint: "L'appareil n'a pas été mis à jour. Veuillez réessayer.",
  toast_progress: 'Mise à jour...',
  location_hint: 'Votre appareil est ici : ',
  time_hint:
    "Cela prend environ deux minutes. Pendant ce temps, l'appareil peut s'éteindre et se rallumer, et il ne réagit pas. Gardez l'appli ouverte.",
  news: {
    title: 'Nouveautés',
    hint: "La version {{to}} remplace la {{from}} et rend l'appareil plus fiable. Ses réglages sont conservés.",
  },
  prepare: {
    title: "Préparer l'appareil",
    hint: "L'appareil passe automatiquement en mode mise à jour",
  },
  found: {
    title: 'Appareil trouvé',
    hint: "Restez près de l'appareil",
    unknown_name: 'Appareil inconnu',
  },
  execute: {
    title: 'Mettre à jour le firmware',
    bootloader: 'Mettre à jour le firmware de base',
    hint: 'Attendez que le firmware soit mis à jour',
    bootloader_hint: 'Attendez que le firmware de base soit mis à jour',
  },
  placeholder: {
    title: 'Aucun appareil trouvé',
    description: "Il n'y a aucun appareil près de vous.",
  },
  complete_multiple: {
    room: 'Terminé !',
    button: 'OK',
    room_hint: 'À jour : {{room}}',
    battery: {
      devices: 'Appareils à piles',
      devices_hint: '{{done}} sur {{total}} à jour',
    },
    power: {
      devices: 'Appareils sur secteur',
    },
  },
  fast: {
    successful: 'Déjà à jour',
    successful_hint: "L'appareil a le firmware le plus récent",
  },
  restore: {
    config: 'Restaurer la configuration',
    config_hint: "L'appareil retrouve sa configuration précédente",
  },
  migrate: {
    config: 'Mettre à jour la configuration',
    config_hint: 'La configuration est adaptée au nouveau firmware',
  },
  total: {
    title: 'Étape en cours',
    progress: 'Progression totale : {{percent}}',
    label: 'Appareils à jour : {{done}} sur {{total}}',
    update: {
      prepare_step: "Préparer l'appareil",
      bootloader_step: 'Mettre à jour le firmware de base',
      firmware_step: 'Mettre à jour le firmware',
    },
  },
  battery_label: {
    title: 'Appareils à piles',
    description:
      "Gardez l'appareil éveillé : maintenez l'un de ses boutons enfoncé jusqu'à la fin de la mise à jour.",
  },
  button: {
    start: 'Lancer la mise à jour',
  },
  provisioning: {
    title: 'Mise à jour nécessaire',
    subtitle:
      "Mettez l'appareil à jour maintenant, pour qu'il fonctionne bien et de façon fiable dans votre réseau.",
    button: "Mettre à jour l'appareil",
  },
  settings: {
    title: 'Appareils en mode mise à jour',
  },
  loading: {
    title: "Mise à jour de l'appareil",
    step1: "Connexion à l'appareil",
    step2: "Mise à jour de l'appareil",
    step3: 'Vérification de la mise à jour',
  },
  success: {
    title: 'Mise à jour terminée !',
    description: "L'appareil a été mis à jour",
  },
};
