export default {
  export: {
    title: 'Installation abschließen',
    share: {
      headline: 'Netzwerk teilen',
      description: 'Schicken Sie das Netzwerk anderen, damit auch sie es nutzen können',
    },
    control: {
      headline: 'In den Steuermodus wechseln',
      description: 'Bleiben Sie in diesem Netzwerk, um es zu testen und selbst zu nutzen',
    },
    leave: {
      headline: 'Netzwerk verlassen',
      description: 'Öffnen Sie ein anderes Netzwerk oder erstellen Sie ein neues',
    },
  },
  empty: {
    title: 'Noch keine Geräte.\nFügen Sie Ihr erstes hinzu!',
    add: 'Gerät hinzufügen',
  },
};
