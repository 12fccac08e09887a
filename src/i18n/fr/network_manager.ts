export default {
  activate_button_label: 'Activer',
  export_popup_label: 'Partager le réseau',
  active_label: 'Actif',
  local: 'Mes réseaux',
  archived: 'Réseaux archivés',
  reset: {
    button_label: "Réinitialiser l'appli",
    alert: {
      title: "Réinitialiser l'appli ?",
      description:
        "Tous les réseaux de ce téléphone seront supprimés. Cette action est irréversible. Pour garder un réseau, partagez-le d'abord.",
    },
  },
  device: {
    update: {
      device_button: 'Mettre à jour les appareils',
    },
  },
  empty: {
    placeholder: 'Pas encore de réseaux',
  },
  options: {
    create: {
      title: 'Créer un réseau',
      description: 'Commencer avec un nouveau réseau',
    },
    import: {
      title: 'Importer un réseau',
      description: 'Ouvrir un fichier .linvo',
    },
    scan: {
      title: 'Scanner un QR code',
      description: 'Télécharger un réseau préparé',
    },
    synchronize: {
      title: 'Synchroniser un réseau',
      description: 'Charger un réseau depuis le cloud',
    },
  },
  rooms: {
    common: 'Pièces courantes',
    others: 'Autres pièces',
    custom: {
      title: 'Vos propres pièces',
      create: 'Ajouter votre propre pièce',
    },
  },
  create: {
    button: 'Créer le réseau',
    success_description: 'Votre réseau est prêt. Ajoutez maintenant votre premier appareil.',
    error: {
      title: 'Réseau non créé',
      description: "Votre téléphone n'a pas pu enregistrer le réseau. Libérez de l'espace, puis réessayez.",
    },
  },
  share_error: {
    title: 'Impossible de partager le réseau',
    description:
      "Le fichier n'a pas pu être partagé. Libérez de l'espace sur votre téléphone, puis réessayez.",
  },
  open_error: {
    title: "Impossible d'ouvrir le réseau",
    description:
      "Ce réseau n'a pas pu être lu. Si quelqu'un l'a partagé avec vous ou si vous en avez un fichier, importez-le à nouveau.",
  },
};
