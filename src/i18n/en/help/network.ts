export default {
  management: {
    title: 'Manage networks',
    subtitle: 'All your networks',
    description1: {
      title: 'Open, share and forget networks',
      text: `To see all your networks, open the settings and tap **Leave**. There you can open, share, archive and forget them.`,
    },
  },
  share: {
    title: 'Share Network',
    subtitle: 'Use your network on several phones',
    description1: {
      title: 'Share your network',
      text: `# Share a network
Share your network with everybody who should control your devices.

1: Open the settings and tap **Share**.
2: Choose how to send the file, for example by message or email.

# Open a shared network
Tap the file on the other phone and open it with this app.

## If this doesn't work
Save the file first. Then import it as described on the page **Create/Import Mesh Network**.

# Keep your phones up to date
A shared network is a copy. When you add devices or change groups later, share it again. Open the new file on the other phone. The app says there what is lost if you tap **Replace**, and what stays if you tap **Combine**. If you don't see this button, tap **Replace**.

# Before you change phones
The backup of your phone leaves your networks out. Share each network first, and open its file on your new phone.`,
    },
  },
  backup: {
    title: 'Back up networks',
    subtitle: 'Keep your networks safe',
    description1: {
      title: 'Files and cloud',
      text: `Share a network and keep its file in a safe place. A network with a gateway is also stored in your Linvo Cloud account.`,
    },
  },
  range: {
    title: 'Range',
    subtitle: 'How far your network reaches',
    description1: {
      title: 'Make your network larger',
      text: `Mains-powered devices pass messages on. Each of them makes your network larger.`,
    },
  },
} as const;
