export default {
  title: 'Pièce',
  management: {
    title: 'Mes pièces',
    create: 'Créer une pièce',
    add: 'Ajouter une pièce',
    name_placeholder: 'Nom de la pièce',
    empty_placeholder: 'Cette pièce est vide',
  },
  create: {
    button_title: 'Créer la pièce',
  },
  delete: {
    title: 'Supprimer {{roomName}}',
    question: 'Supprimer {{roomName}} ?',
    description:
      "La pièce sera supprimée définitivement. Si elle contient des appareils, vous choisissez d'abord une autre pièce pour eux.",
    abort_alert: {
      title: 'Veuillez patienter',
      description: "L'appli met encore vos appareils à jour. Attendez la fin et gardez l'appli ouverte.",
    },
    progress: {
      prepare: 'Préparation',
      remove: {
        group: 'Suppression de la pièce',
      },
    },
    success: {
      description: 'La pièce a été supprimée',
    },
  },
  move: {
    title: 'Déplacer des appareils',
    select_all: 'Tout sélectionner',
    deselect_all: 'Tout désélectionner',
    move_to: 'Déplacer vers',
    progress: {
      title: 'Déplacement des appareils',
      step1: 'Préparation du déplacement',
      step2: 'Départ de : {{ name }}',
      step3: 'Arrivée dans : {{ name }}',
    },
    success: {
      title: 'Mission accomplie !',
      subtitle: 'Les appareils sont dans leur nouvelle pièce',
    },
    error: {
      title: 'Appareils non déplacés',
      subtitle: "Les appareils n'ont pas pu être déplacés. Veuillez réessayer.",
      device_subtitle: 'Pas encore complètement dans cette pièce',
    },
    problems: {
      deleting: "Certains appareils n'ont pas encore quitté cette pièce",
    },
  },
};
