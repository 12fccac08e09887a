export default {
  management: {
    title: 'Gérer les réseaux',
    subtitle: 'Tous vos réseaux',
    description1: {
      title: 'Ouvrir, partager et oublier des réseaux',
      text: `Pour voir tous vos réseaux, ouvrez les réglages et touchez **Quitter**. Vous pouvez alors les ouvrir, les partager, les archiver et les oublier.`,
    },
  },
  share: {
    title: 'Partager le réseau',
    subtitle: 'Utiliser votre réseau sur plusieurs téléphones',
    description1: {
      title: 'Partagez votre réseau',
      text: `# Partager un réseau
Partagez votre réseau avec toutes les personnes qui doivent commander vos appareils.

1: Ouvrez les réglages et touchez **Partager**.
2: Choisissez comment envoyer le fichier, par exemple par message ou par e-mail.

# Ouvrir un réseau partagé
Touchez le fichier sur l'autre téléphone et ouvrez-le avec cette appli.

## Si cela ne fonctionne pas
Enregistrez d'abord le fichier. Importez-le ensuite comme l'explique la page **Créer/importer un réseau Mesh**.

# Garder vos téléphones à jour
Un réseau partagé est une copie. Si vous ajoutez des appareils ou modifiez des groupes plus tard, partagez-le à nouveau. Ouvrez le nouveau fichier sur l'autre téléphone. L'appli y indique ce qui sera perdu si vous touchez **Remplacer**, et ce qui sera conservé si vous touchez **Fusionner**. Si ce bouton n'apparaît pas, touchez **Remplacer**.

# Avant de changer de téléphone
La sauvegarde de votre téléphone ne contient pas vos réseaux. Partagez d'abord chaque réseau, puis ouvrez son fichier sur votre nouveau téléphone.`,
    },
  },
  backup: {
    title: 'Sauvegarder des réseaux',
    subtitle: "Mettre vos réseaux à l'abri",
    description1: {
      title: 'Fichiers et cloud',
      text: `Partagez un réseau et gardez son fichier en lieu sûr. Un réseau avec une passerelle est aussi enregistré dans votre compte Linvo Cloud.`,
    },
  },
  range: {
    title: 'Portée',
    subtitle: "Jusqu'où va votre réseau",
    description1: {
      title: 'Agrandir votre réseau',
      text: `Les appareils sur secteur transmettent les messages. Chacun d'eux agrandit votre réseau.`,
    },
  },
};
