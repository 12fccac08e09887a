export default {
  subtitle: 'Appareils : {{deviceCount}}',
  management: {
    create: 'Créer une scène',
    name_placeholder: 'Nom de la scène',
    settings_name: 'Régler les appareils',
    loading: {
      step_1: 'Préparation de la scène',
      step_2: 'Enregistrement de la scène sur ses appareils',
      step_3: 'Finalisation de la scène',
      step_deleting: 'Retrait de la scène de ses appareils',
      success: {
        title: 'Mission accomplie !',
      },
      abort_alert: {
        title: 'Veuillez patienter',
        description: "L'appli met encore vos appareils à jour. Attendez la fin et gardez l'appli ouverte.",
      },
      unreachable: {
        no_connection: 'Appareils injoignables',
        info: "Certains appareils ne répondent pas. Vérifiez qu'ils sont alimentés et approchez-vous. L'appli continue d'essayer.",
      },
      creating: {
        title: 'Création de la scène',
        success_subtitle: "La scène est prête à l'emploi",
        unfinished: 'Pas encore enregistrée sur tous les appareils',
      },
      updating: {
        title: 'Enregistrement de la scène',
        success_subtitle: 'La scène a été enregistrée',
        unfinished: 'Modifications pas encore enregistrées sur tous les appareils',
      },
      deleting: {
        title: 'Suppression de la scène',
        success_subtitle: 'La scène a été supprimée',
        unfinished: 'Pas encore retirée de tous les appareils',
      },
    },
    device: {
      limit: 'Limite de scènes atteinte',
    },
    task: {
      adding: 'Enregistrement sur {{deviceName}}',
      deleting: 'Retrait : {{deviceName}}',
    },
  },
};
