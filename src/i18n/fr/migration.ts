export default {
  title: 'Migration',
  info: {
    title:
      "Pour cette version de l'appli, vos appareils ont besoin d'une mise à jour. Vous profiterez ensuite de toutes les nouveautés.",
    hint: 'Selon la taille de votre réseau, cela peut prendre un certain temps.',
    features: {
      look: 'Une appli plus belle et plus agréable',
      cloud: 'Linvo Cloud et Alexa',
      scheduling: 'Programmes et cycles de couleurs',
      scenes: 'Des scènes avec les appareils de toutes vos pièces',
    },
  },
  wallswitch: {
    title: 'Du nouveau pour les interrupteurs muraux',
    subtitle:
      "Jusqu'ici, le même appui allumait et éteignait un groupe. Après la mise à jour, il y a deux actions séparées : l'une allume le groupe, l'autre l'éteint.\nAinsi, vos lumières font toujours ce que vous attendez.",
  },
  location: {
    title: 'Allez dans la pièce',
    room: 'Pièce : {{roomName}}',
    subtitle:
      'Entrez dans cette pièce, pour que votre téléphone ait la meilleure connexion avec ses appareils.',
    confirm: "J'y suis",
  },
  room: {
    title: 'Choisir une pièce',
    updated: 'À jour',
    updated_count: 'À jour ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Pas encore à jour',
    progress: 'Mise à jour...',
    error: 'Échec de la mise à jour. Touchez pour réessayer.',
    low_battery: 'Pile trop faible',
  },
  loading: {
    title: 'Mise à jour : {{roomName}}',
    all: 'Tout mettre à jour',
    stop: 'Arrêter après cet appareil',
    tasks: {
      prepare: 'Préparation de la mise à jour',
      update: "Mise à jour de l'appareil",
      migrate: 'Restauration de la configuration',
    },
    abort_alert: {
      title: 'Veuillez patienter',
      description:
        "Si vous arrêtez maintenant, le réseau peut devenir inutilisable. Attendez la fin de la mise à jour et gardez l'appli ouverte.",
    },
  },
  success: {
    title: 'Mission accomplie !',
    subtitle: 'Tous les appareils de cette pièce sont à jour : {{roomName}}',
    configuration: 'La configuration de tous les appareils de cette pièce est à jour : {{roomName}}',
  },
  onboarding: {
    app: {
      title:
        'Bienvenue dans la nouvelle appli !\nVotre réseau est à jour. Découvrez rapidement les nouveautés.',
      button: 'Voir les nouveautés',
    },
    scenes: {
      title: 'Scènes',
      description:
        "Les scènes ne dépendent plus d'un groupe. Elles ont maintenant leur propre onglet et peuvent contenir des appareils de toutes vos pièces.",
    },
    home: {
      title: 'Accueil',
      description:
        "La page d'accueil mène à vos pièces et à vos appareils. Marquez des groupes, des scènes et des appareils comme favoris pour les y retrouver.",
    },
    schedules: {
      title: 'Programmes',
      description:
        "Laissez vos lumières s'allumer et s'éteindre toutes seules, aux heures que vous choisissez.",
    },
  },
  configuration: {
    title: 'Certaines configurations changent',
    description:
      'Pour faire de la place aux nouveautés comme les programmes, un appareil peut maintenant avoir moins de fonctions à la fois. EnOcean sera donc désactivé ici :',
    info: 'Pour ajouter de nouveau un interrupteur EnOcean plus tard, utilisez moins de ports.',
    device_subtitle: 'Limite de configuration atteinte',
  },
  furniture_sensor: {
    title: 'Du nouveau pour les capteurs de meuble',
    description: 'Le capteur ne peut plus activer de scène.\nChoisissez plutôt une ambiance.',
  },
  help: {
    title: 'Aide',
    description:
      "Restez près de l'appareil que vous mettez à jour, vérifiez qu'il est alimenté et déconnectez du réseau les autres applis comme Orvanta Linvo Mesh v1.",
    button_title: 'En savoir plus',
  },
};
