export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Informations générales
Les boîtiers Zentrio font entrer l'éclairage de vos meubles dans le réseau. Vous branchez des lumières et d'autres appareils sur les ports du boîtier et vous les commandez un par un dans l'appli.

1: Ajoutez le boîtier comme n'importe quel autre appareil.
2: Ouvrez la page du boîtier et touchez **Ajouter des appareils**.
3: Choisissez pour chaque port ce qui est branché, puis touchez **Suivant**.

Certains boîtiers connaissent déjà leurs lumières et sont prêts tout de suite.

# Boîtier à 6 ports
![Boîtier à 6 ports](local://img1)
1: Entrée de courant
2: Sortie de courant
3: Ports pour lumières et autres appareils
4: Port capteur

# Boîtier à 4 ports
![Boîtier à 4 ports](local://img2)
1: Entrée de courant
2: Sortie de courant
3: Ports pour lumières et autres appareils

# Boîtier à 2 ports
![Boîtier à 2 ports](local://img3)
1: Entrée de courant
2: Sortie de courant
3: Ports pour lumières et autres appareils

# Fonctions du boîtier
![Bouton de réinitialisation et LED d'état](local://img4)
1: Bouton de réinitialisation
2: LED d'état

- Le boîtier transmet les messages à d'autres appareils.
- Un capteur sur le port capteur peut commander n'importe quel groupe.
- Vous pouvez y ajouter un interrupteur EnOcean.
- Vous avez branché autre chose ? Passez en mode installation et ouvrez l'onglet **Appareils**. Ouvrez la page du boîtier et son menu, et touchez **Reconfigurer**.

La page **Bien placer l'appareil** explique où installer le boîtier.`,
    },
  },
  wallswitch: {
    title: 'Interrupteur mural',
    description1: {
      text: `# Interrupteur mural
L'interrupteur mural fonctionne sur pile : vous pouvez le poser où vous voulez. Chacun de ses boutons peut commander une pièce, un groupe ou une scène.

# Connecter tous les boutons à la fois
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page de l'interrupteur et touchez **Configuration rapide**.
3: Choisissez un groupe, une pièce ou des appareils.
4: Maintenez un bouton de l'interrupteur enfoncé quand l'appli vous demande de le réveiller.

# Connecter chaque bouton séparément
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page de l'interrupteur et touchez **Personnaliser**.
3: Touchez un bouton sur l'image, puis **Connecter**, et choisissez ce qu'il commande.
4: Choisissez l'effet d'un appui, d'un appui long ou d'un double appui.
5: Touchez **Enregistrer** et réveillez l'interrupteur.

# Connecter un bouton à autre chose
Touchez l'icône d'échange dans la section **Commandes**.

_Astuce_ : l'interrupteur réagit lentement ? Ouvrez son menu et touchez **Vérifier la pile**.`,
    },
  },
  wallswitch_us: {
    title: 'Interrupteur mural US',
    description1: {
      text: `# Interrupteur mural US
C'est l'interrupteur mural pour les États-Unis. Il fonctionne sur pile. Chacun de ses boutons peut commander une pièce, un groupe ou une scène.

1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page de l'interrupteur et touchez **Configuration rapide**.
3: Choisissez un groupe, une pièce ou des appareils.
4: Maintenez un bouton de l'interrupteur enfoncé quand l'appli vous demande de le réveiller.

Pour connecter chaque bouton séparément, touchez **Personnaliser** au lieu de **Configuration rapide**.`,
    },
  },
  remote: {
    title: 'Télécommande',
    description1: {
      text: `# Télécommande
La télécommande a six canaux. Chaque canal commande son propre groupe ou sa propre pièce.

![Les commandes de la télécommande](local://img1)

1: **Bouton central :** un appui court allume le groupe, un appui long l'éteint.
2: **Molette :** rend vos lumières plus ou moins lumineuses, et change leur blanc et leur couleur.
3: **Boutons A, B et C :** activent vos scènes et vos ambiances.

# Connecter un canal
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page de la télécommande et choisissez un canal de 1 à 6.
3: Touchez **Connecter** et choisissez un groupe, une pièce ou des appareils.
4: Maintenez un bouton de la télécommande enfoncé quand l'appli vous demande de la réveiller.

# Choisir des scènes pour les boutons
![Les canaux et les boutons de scène de la télécommande](local://img2)
1: Canaux 1 à 6
2: Boutons de scène A, B et C

Ouvrez le canal et touchez **Bouton A**, **Bouton B** ou **Bouton C**. Choisissez ensuite une scène ou une ambiance, et touchez **Enregistrer** ou **OK**. Chaque canal a ses propres scènes.

# Réinitialiser la télécommande
![Le bouton de réinitialisation de la télécommande](local://img3)

Le mieux est de supprimer la télécommande dans l'appli pendant que vous êtes connecté à votre réseau. Si ce n'est pas possible, utilisez le bouton de réinitialisation comme l'explique le mode d'emploi.`,
    },
  },
  remote_eco: {
    title: 'Télécommande Eco',
    description1: {
      text: `# Télécommande Eco
La télécommande Eco commande un groupe ou une pièce.

![La télécommande Eco](local://img1)

- **Molette :** rend vos lumières plus ou moins lumineuses, et change leur blanc et leur couleur.
- **Boutons 1 à 4 :** activent vos scènes et vos ambiances.

# Connecter la télécommande
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page de la télécommande et touchez **Connecter**.
3: Choisissez un groupe, une pièce ou des appareils.
4: Maintenez un bouton de la télécommande enfoncé quand l'appli vous demande de la réveiller.

# Choisir des scènes pour les boutons
Ouvrez la page de la télécommande et touchez l'un des boutons. Choisissez ensuite une scène ou une ambiance, et touchez **Enregistrer** ou **OK**.`,
    },
  },
  furniture_switch: {
    title: 'Interrupteur de meuble',
    description1: {
      text: `# Interrupteur de meuble
L'interrupteur de meuble est un petit interrupteur pour vos meubles. Il fonctionne sur pile et commande un groupe ou une pièce.

1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page de l'interrupteur et touchez **Connecter**.
3: Choisissez un groupe, une pièce ou des appareils.
4: Maintenez un bouton de l'interrupteur enfoncé quand l'appli vous demande de le réveiller.

Vous pouvez maintenant allumer, éteindre et tamiser vos lumières, et changer leur blanc et leur couleur.

Pour connecter l'interrupteur à autre chose, touchez l'icône d'échange dans la section **Commandes**.`,
    },
  },
  two_channel_interface: {
    title: 'Interface 2 canaux (80-230 V)',
    description1: {
      text: `# Interface 2 canaux (80-230 V)
L'interface fait entrer des interrupteurs muraux ordinaires dans votre réseau. Elle a deux entrées pour des interrupteurs et une sortie pour une lampe. Dans l'appli, elle s'appelle **Inter 2 canaux**.

**Attention :** cet appareil se raccorde au secteur. Faites-le installer par un électricien qualifié.

1: Ajoutez l'interface comme n'importe quel autre appareil. Elle figure maintenant deux fois dans votre liste d'appareils : la ligne avec l'ampoule est la lampe branchée à sa sortie, la ligne avec l'interrupteur représente les deux entrées.
2: Ouvrez la ligne avec l'interrupteur.
3: Touchez **Configuration rapide** et choisissez le groupe ou la pièce que vos interrupteurs commandent.

Pour donner une tâche différente à chaque entrée, touchez plutôt **Personnaliser**.`,
    },
  },
  four_channel_interface: {
    title: 'Interface 4 canaux (pile)',
    description1: {
      text: `# Interface 4 canaux (pile)
L'interface fait entrer jusqu'à quatre boutons-poussoirs ordinaires dans votre réseau. Elle fonctionne sur pile. Dans l'appli, elle s'appelle **Inter 4 canaux**.

1: Raccordez vos boutons-poussoirs comme l'indique le mode d'emploi de l'interface.
2: Ajoutez l'interface comme n'importe quel autre appareil. Maintenez l'un des boutons-poussoirs enfoncé pour qu'elle reste éveillée.
3: Ouvrez-la et touchez **Configuration rapide** pour connecter tous les boutons à un groupe ou à une pièce, ou **Personnaliser** pour connecter chaque bouton séparément.`,
    },
  },
  motion_sensor: {
    title: 'Détecteur de mouvement',
    description1: {
      text: `# Détecteur de mouvement
Le capteur de meuble allume vos lumières quand il détecte un mouvement et les éteint quand il n'y a plus personne. Il existe à pile et sur secteur.

1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page du capteur et touchez **Connecter**.
3: Choisissez un groupe, une pièce ou des appareils.
4: Pour le capteur à pile : passez la main devant quand l'appli vous demande de le réveiller.

# Régler ses réactions
Passez en mode installation et ouvrez l'onglet **Appareils**. Ouvrez la page du capteur et touchez **Réglages** :

- **Seuil de luminosité :** le capteur ne réagit que s'il fait assez sombre.
- **Délai d'extinction :** la durée pendant laquelle les lumières restent allumées après le dernier mouvement.
- **Durée du fondu :** la lenteur avec laquelle les lumières s'éteignent.
- **Délai d'allumage :** le temps que le capteur attend avant d'allumer les lumières.

Vous voulez une lumière plus douce la nuit ? Touchez **En cas de mouvement**, choisissez une ambiance et touchez **Connecter**.`,
    },
  },
  zentrio_sensors: {
    title: 'Capteurs Zentrio',
    description1: {
      text: `# Capteurs Zentrio
Certains boîtiers ont un port capteur pour un interrupteur, un variateur ou un détecteur de mouvement dans vos meubles.

1: Branchez le capteur sur le port capteur du boîtier.
2: Passez en mode installation et ouvrez l'onglet **Appareils**.
3: Ouvrez la page du boîtier et son menu, et touchez **Reconfigurer**.
4: Activez **Port capteur** et touchez **Suivant**.
5: Ouvrez la page du capteur, qui est maintenant dans votre liste d'appareils, et touchez **Connecter**.
6: Choisissez ce que commande le capteur : n'importe quel groupe ou n'importe quelle pièce, pas seulement les lumières de ce boîtier.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Plafonnier',
    description1: {
      text: `# Modul Q - Plafonnier
Modul Q est un plafonnier Rozize à blanc réglable : vous choisissez entre une lumière chaude et une lumière froide.

- **Luminosité :** ouvrez la page de la lumière et faites glisser l'anneau.
- **Blanc :** ouvrez la page de la lumière et touchez **Température de couleur**.
- **Après une coupure de courant :** ouvrez le menu de la lumière, touchez **Réglages** et choisissez comment elle s'allume.

**Attention :** ce luminaire se raccorde au secteur. Faites-le installer par un électricien qualifié.`,
    },
  },
  cubic: {
    title: 'Cubic - Plafonnier',
    description1: {
      text: `# Cubic - Plafonnier
Cubic est un plafonnier Rozize à blanc réglable : vous choisissez entre une lumière chaude et une lumière froide.

- **Luminosité :** ouvrez la page de la lumière et faites glisser l'anneau.
- **Blanc :** ouvrez la page de la lumière et touchez **Température de couleur**.
- **Après une coupure de courant :** ouvrez le menu de la lumière, touchez **Réglages** et choisissez comment elle s'allume.

**Attention :** ce luminaire se raccorde au secteur. Faites-le installer par un électricien qualifié.`,
    },
  },
  q_four: {
    title: 'Q Four - Plafonnier',
    description1: {
      text: `# Q Four - Plafonnier
Q Four est un plafonnier Rozize à blanc réglable : vous choisissez entre une lumière chaude et une lumière froide.

- **Luminosité :** ouvrez la page de la lumière et faites glisser l'anneau.
- **Blanc :** ouvrez la page de la lumière et touchez **Température de couleur**.
- **Après une coupure de courant :** ouvrez le menu de la lumière, touchez **Réglages** et choisissez comment elle s'allume.

**Attention :** ce luminaire se raccorde au secteur. Faites-le installer par un électricien qualifié.`,
    },
  },
  zen: {
    title: 'ZEN - Lampe de sol',
    description1: {
      text: `# ZEN - Lampe de sol
ZEN est un luminaire Rozize qui se pose au sol. Son blanc est réglable : vous choisissez entre une lumière chaude et une lumière froide.

- **Luminosité :** ouvrez la page de la lumière et faites glisser l'anneau.
- **Blanc :** ouvrez la page de la lumière et touchez **Température de couleur**.
- **Après une coupure de courant :** ouvrez le menu de la lumière, touchez **Réglages** et choisissez comment elle s'allume.

_Astuce_ : éteignez la lumière dans l'appli ou avec un interrupteur, et laissez-la branchée. Sans courant, elle ne peut pas transmettre les messages à d'autres appareils.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Le Lighting Pad Lounge de Rozize a deux lumières, l'une vers le bas et l'autre vers le haut, et un capteur pour chacune. Dans l'appli, vous les trouvez en ouvrant le Lighting Pad :

- **Éclairage direct** et **Éclairage indirect :** réglez la luminosité et le blanc de chaque lumière.
- **Capteur direct** et **Capteur indirect :** au début, les capteurs commandent les lumières du Lighting Pad lui-même.

# Commander autre chose avec un capteur
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez la page du capteur.
3: Touchez l'icône d'échange dans la section **Commandes**.
4: Choisissez un groupe, une pièce ou des appareils.

Si vous n'avez pas besoin des capteurs, touchez **Désactiver les capteurs** sur la page du Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Passerelle et Amazon Alexa',
    description1: {
      text: `# Passerelle et Amazon Alexa
Le Linvo Mesh Gateway est la passerelle qui relie votre réseau à Internet. Vous pouvez alors commander vos appareils à la voix avec Amazon Alexa.

# Configurer la passerelle
1: Ajoutez la passerelle comme n'importe quel autre appareil.
2: Reliez-la à votre routeur avec un câble Ethernet.
3: Passez en mode commande. Sous **Configurer la passerelle**, sur la page d'accueil, touchez **Commencer la configuration** et suivez les étapes. Il vous faut un compte Linvo Cloud, que vous pouvez créer en chemin.

# Le WiFi à la place du câble
Ouvrez les réglages en mode installation et touchez **Réglages experts**. Activez **Activer les réglages experts**, puis **Activer l'option WiFi**. La configuration de la passerelle affiche maintenant le bouton **Utiliser plutôt le WiFi**.

# Associer Alexa
1: Installez l'appli Alexa et connectez-vous avec votre compte Amazon.
2: Passez en mode commande. Ouvrez les réglages et touchez **Passerelle**.
3: Touchez **Associer la skill Alexa**.
4: Autorisez Alexa à commander vos appareils.
5: Laissez Alexa rechercher les nouveaux appareils.

Vous pouvez maintenant dire, par exemple : « Alexa, allume la cuisine. »`,
    },
  },
  ledvance_socket: {
    title: 'Prise Ledvance',
    description1: {
      text: `# Prise Ledvance
Avec cette prise, vous allumez et éteignez n'importe quelle lampe ou n'importe quel appareil électrique dans l'appli.

1: Branchez la prise et ajoutez-la comme n'importe quel autre appareil.
2: Ouvrez la page de la prise et touchez le bouton pour l'allumer ou l'éteindre.

La prise peut faire partie de pièces et de groupes avec vos appareils Orvanta, mais pas de scènes.`,
    },
  },
  jung_wallswitch: {
    title: 'Interrupteur mural JUNG HOME',
    description1: {
      text: `# Interrupteur mural JUNG HOME
_Remarque_ : les produits JUNG HOME ne sont pas fabriqués par ORVANTA. ORVANTA n'a aucune influence sur leur matériel ni sur leur firmware. Leur firmware se met à jour uniquement dans l'appli de Jung.

**Attention :** ce produit se raccorde au secteur. Faites-le installer par un électricien qualifié.

## Configurer l'interrupteur
1: Ajoutez l'interrupteur comme n'importe quel autre appareil. S'il n'est pas dans la liste, retirez-le d'abord de l'appli de Jung et réinitialisez-le.
2: Ouvrez la page de l'interrupteur. Si l'image ne correspond pas à votre interrupteur, touchez **Changer de disposition** et choisissez vos boutons ou bascules.
3: Touchez **Configuration rapide** pour connecter tous les boutons à la fois, ou **Personnaliser** pour connecter chaque bouton séparément.

## Bon à savoir
L'interrupteur connaît deux gestes : l'appui et l'appui long.`,
    },
  },
  jung_socket: {
    title: 'Prise SCHUKO JUNG HOME',
    description1: {
      text: `# Prise SCHUKO JUNG HOME
_Remarque_ : les produits JUNG HOME ne sont pas fabriqués par ORVANTA. ORVANTA n'a aucune influence sur leur matériel ni sur leur firmware. Leur firmware se met à jour uniquement dans l'appli de Jung.

**Attention :** ce produit se raccorde au secteur. Faites-le installer par un électricien qualifié.

## Configurer la prise
1: Ajoutez la prise comme n'importe quel autre appareil. Si elle n'est pas dans la liste, retirez-la d'abord de l'appli de Jung et réinitialisez-la.
2: Ouvrez la page de la prise. Si l'appli indique qu'elle n'est pas encore configurée, touchez **Configurer**.
3: Touchez le bouton pour allumer ou éteindre la prise.

## Bon à savoir
La prise peut faire partie de pièces et de groupes, mais pas de scènes. Ses programmes doivent se répéter au moins un jour par semaine.`,
    },
  },
  steinel_devices: {
    title: 'Appareils Steinel',
    description1: {
      text: `# Appareils Steinel
Vous pouvez utiliser les luminaires et détecteurs de mouvement Steinel avec Bluetooth Mesh en même temps que vos autres appareils. Ajoutez-les comme n'importe quel autre appareil.

- **Lumières :** ouvrez la page de la lumière pour l'allumer, l'éteindre et la tamiser.
- **Lumières avec capteur :** la lumière et son capteur sont deux appareils dans votre liste.
- **Capteurs :** ouvrez la page du capteur, touchez **Connecter** et choisissez ce qu'il commande.

**Attention :** ces appareils se raccordent au secteur. Faites-les installer par un électricien qualifié.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Interrupteur EnOcean
Un interrupteur EnOcean n'a pas besoin de pile. Un appareil sur secteur à proximité reçoit son signal et le transmet.`,
    },
  },
};
