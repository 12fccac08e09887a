export default {
  naming_button_next: 'Suivant',
  edition_success: 'Le groupe a été enregistré',
  image_selection_title: 'Choisir une image',
  device_count: 'Appareils : {{deviceCount}}',
  settings_controls: {
    on: 'Allumé',
    off: 'Éteint',
  },
  creation: {
    success: "Le groupe est prêt à l'emploi",
    success_title: 'Mission accomplie !',
    loading_abort_alert_description:
      "Le groupe est encore en cours d'enregistrement sur ses appareils. Attendez la fin et gardez l'appli ouverte.",
    unreachable: {
      no_connection: 'Appareils injoignables',
      info: "Certains appareils ne répondent pas. Vérifiez qu'ils sont alimentés et approchez-vous.",
    },
  },
  deletion: {
    title: 'Suppression du groupe',
    success: 'Le groupe a été supprimé',
    success_title: 'Mission accomplie !',
    loading_abort_alert_description:
      "Le groupe est encore en cours de suppression sur ses appareils. Attendez la fin et gardez l'appli ouverte.",
    progress: {
      prepare: 'Préparation',
      remove: {
        devices: 'Retrait des appareils du groupe',
        group: 'Suppression du groupe',
      },
    },
  },
  problems: {
    processing: 'Certains appareils ont manqué une modification',
  },
  existing: {
    title: 'Ce groupe existe déjà',
    description: "Vous avez déjà un groupe avec exactement ces appareils. Voulez-vous l'utiliser ?",
    create: 'Créer un nouveau groupe',
    connect: 'Utiliser ce groupe',
  },
};
