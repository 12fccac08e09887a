export default {
  qr: {
    loading_title: 'Téléchargement du réseau',
    success_description: "Votre réseau a été téléchargé et il est prêt à l'emploi",
    permissions: {
      title: "Accès à l'appareil photo",
      description: "L'appli a besoin de votre appareil photo pour scanner le QR code d'un réseau.",
      description_extension:
        'Vous pouvez changer ce choix à tout moment dans les réglages de votre téléphone.',
    },
    scanner: {
      title: 'Scanner le QR code du réseau',
      invalid_url: 'Ce QR code ne contient pas de réseau. Essayez-en un autre.',
    },
    error: {
      download: {
        title: 'Échec du téléchargement',
        subtitle: "Le réseau n'a pas pu être téléchargé. Vérifiez votre connexion Internet et réessayez.",
      },
      import: {
        title: "Échec de l'importation",
        subtitle: "Le réseau n'a pas été importé. Vérifiez le fichier ou le QR code et réessayez.",
      },
    },
    abort_alert: {
      title: 'Veuillez patienter',
      description:
        "Si vous arrêtez maintenant, le réseau peut devenir inutilisable. Attendez la fin de l'importation et gardez l'appli ouverte.",
    },
  },
  incompatible_alert: {
    title: 'Réseau non pris en charge',
    description:
      "Ce réseau vient d'une version plus récente de l'appli. Mettez l'appli à jour pour l'utiliser.",
    button: {
      update: "Mettre l'appli à jour",
      cancel: 'Annuler',
    },
  },
  import: {
    loading_title: 'Importation du réseau',
    unlock_description: "L'appli est verrouillée. Saisissez votre PIN pour importer le réseau.",
    success_description: "Votre réseau a été importé et il est prêt à l'emploi",
    left_out:
      "Une partie n'a pas pu être lue et manque. Il faut réinitialiser les appareils de cette liste avant de les ajouter de nouveau :",
  },
  replace_alert: {
    title: 'Remplacer le réseau ?',
    description:
      'Ce réseau est déjà sur votre téléphone. Si vous le remplacez, toutes les modifications faites sur ce téléphone seront perdues.',
    missing:
      'Ce réseau est déjà sur votre téléphone, et seul votre téléphone connaît : {{names}}.\nSi vous fusionnez les deux, cela sera conservé et tout le reste sera repris du nouveau réseau. Si vous remplacez le réseau, cela sera perdu, et il faudra réinitialiser les appareils de cette liste avant de les ajouter de nouveau.',
    returning:
      'Supprimé sur votre téléphone, mais encore présent dans le nouveau réseau : {{names}}.\nSi vous remplacez le réseau, cela reviendra. Si vous fusionnez les deux, cela restera supprimé.',
    ending:
      'Perdu dans tous les cas, car la scène nécessaire a été supprimée dans le nouveau réseau : {{names}}.',
    clash:
      '{{here}} et {{there}} ont la même adresse et réagiraient toujours ensemble. Choisissez « Annuler », supprimez {{here}} sur ce téléphone, puis ouvrez à nouveau le fichier.',
    left: 'D’après le nouveau réseau, ces appareils ont été supprimés ou ajoutés de nouveau : {{names}}.\nSi ce n’est pas le cas, choisissez « Annuler », sinon votre téléphone ne pourra plus les commander.',
    replace: 'Remplacer',
    combine: 'Fusionner',
  },
  error: {
    stranger: {
      title: "C'est un autre réseau",
      subtitle:
        'Il se présente comme {{name}}, mais ses clés ne correspondent pas à vos appareils. {{name}} reste tel quel.',
    },
    version: {
      title: 'Version non prise en charge',
      subtitle: `Ce réseau vient d'une version plus récente de l'appli. Mettez l'appli à jour, puis importez-le à nouveau.

Version du réseau : {{version}}
Version la plus haute prise en charge : {{maxSupportedVersion}}`,
    },
  },
};
