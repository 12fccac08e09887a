export default {
  zentrio: {
    title: 'Configurer Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Choisir ce qui est branché',
      text: `# Qu'est-ce qui est branché ?
1. Ouvrez la page du boîtier et touchez **Ajouter des appareils**.
2. Choisissez ce qui est branché sur chaque port.
3. Touchez **Suivant**.`,
    },
  },
  wallswitch: {
    title: "Configurer l'interrupteur mural",
    subtitle: 'Interrupteur mural',
    description1: {
      title: "Choisir ce qu'il commande",
      text: `# Que doit commander l'interrupteur ?
1. Ouvrez la page de l'interrupteur et touchez **Configuration rapide**.
2. Choisissez un groupe ou une pièce.
3. Maintenez un bouton enfoncé pour réveiller l'interrupteur.`,
    },
  },
  two_channel_interface: {
    title: "Configurer l'interface 2 canaux",
    subtitle: 'Interface 2 canaux',
    description1: {
      title: "Choisir ce qu'elle commande",
      text: `# Que doivent commander vos interrupteurs ?
1. Ouvrez la ligne des deux interrupteurs.
2. Touchez **Configuration rapide** et choisissez un groupe ou une pièce.`,
    },
  },
  four_channel_interface: {
    title: "Configurer l'interface 4 canaux",
    subtitle: 'Interface 4 canaux',
    description1: {
      title: "Choisir ce qu'elle commande",
      text: `# Que doivent commander vos boutons-poussoirs ?
1. Ouvrez l'interface et touchez **Configuration rapide**.
2. Choisissez un groupe ou une pièce.
3. Maintenez un bouton-poussoir enfoncé pour réveiller l'interface.`,
    },
  },
  remote: {
    title: 'Configurer la télécommande',
    subtitle: 'Télécommande',
    description1: {
      title: "Choisir ce qu'elle commande",
      text: `# Que doit commander la télécommande ?
1. Ouvrez la page de la télécommande et choisissez un canal.
2. Touchez **Connecter** et choisissez un groupe ou une pièce.
3. Maintenez un bouton enfoncé pour réveiller la télécommande.`,
    },
  },
  sensors: {
    title: 'Configurer les capteurs',
    subtitle: 'Capteurs',
    description1: {
      title: "Choisir ce qu'ils commandent",
      text: `# Que doit commander le capteur ?
1. Ouvrez la page du capteur et touchez **Connecter**.
2. Choisissez un groupe, une pièce ou des appareils.`,
    },
  },
  furniture_switch: {
    title: "Configurer l'interrupteur de meuble",
    subtitle: 'Interrupteur de meuble',
    description1: {
      title: "Choisir ce qu'il commande",
      text: `# Que doit commander l'interrupteur de meuble ?
1. Ouvrez la page de l'interrupteur de meuble et touchez **Connecter**.
2. Choisissez un groupe ou une pièce.
3. Maintenez un bouton enfoncé pour réveiller l'interrupteur de meuble.`,
    },
  },
  motion_sensor: {
    title: 'Configurer le détecteur de mouvement',
    subtitle: 'Détecteur de mouvement',
    description1: {
      title: "Choisir ce qu'il commande",
      text: `# Que doit commander le détecteur de mouvement ?
1. Ouvrez le détecteur et touchez **Connecter**.
2. Choisissez un groupe ou une pièce.
3. Passez la main devant le détecteur pour le réveiller.`,
    },
  },
  enocean_switch: {
    title: 'Interrupteur EnOcean',
    subtitle: 'Ajouter un interrupteur EnOcean',
    description1: {
      title: "Apprentissage de l'interrupteur",
      text: `Les interrupteurs EnOcean n'ont pas besoin de pile : un appui sur un bouton produit assez d'énergie pour envoyer un signal. Ils ne peuvent pas rejoindre eux-mêmes le réseau Mesh. Un appareil sur secteur à proximité, par exemple un boîtier, reçoit leur signal et le transmet.

Pour ajouter un interrupteur, ouvrez l'onglet **Appareils** en mode installation. Touchez **Ajouter un appareil** ou le signe plus, puis **Ajouter un interrupteur EnOcean**. Ce bouton apparaît dès que votre réseau a un appareil capable de recevoir le signal. Choisissez votre interrupteur, son nom et sa pièce, puis l'appareil qui doit recevoir son signal. Placez l'interrupteur près de cet appareil.

Scannez maintenant le QR code au dos de l'interrupteur. Si ce n'est pas possible, touchez **Pas de QR code ? Utilisez les boutons** et appuyez sur le bouton comme indiqué. Pour finir, appuyez sur le bouton mis en évidence, pour que l'interrupteur sache où est le haut.

L'interrupteur est maintenant dans votre liste d'appareils. Ouvrez-le et choisissez ce que commandent ses boutons, comme pour un interrupteur mural.`,
    },
  },
  quendra: {
    title: 'Configurer Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Choisir ce qui est branché',
      text: `# Qu'est-ce qui est branché ?
1. Ouvrez la page du boîtier et touchez **Ajouter des appareils**.
2. Choisissez ce qui est branché sur chaque port.
3. Touchez **Suivant**.`,
    },
  },
};
