export default {
  management: {
    title: 'Netwerken beheren',
    subtitle: 'Al je netwerken',
    description1: {
      title: 'Netwerken openen, delen en vergeten',
      text: `Open de instellingen en tik op **Verlaten** om al je netwerken te zien. Daar kun je ze openen, delen, archiveren en vergeten.`,
    },
  },
  share: {
    title: 'Netwerk delen',
    subtitle: 'Je netwerk op meerdere telefoons gebruiken',
    description1: {
      title: 'Deel je netwerk',
      text: `# Een netwerk delen
Deel je netwerk met iedereen die je apparaten moet bedienen.

1: Open de instellingen en tik op **Delen**.
2: Kies hoe je het bestand verstuurt, bijvoorbeeld in een bericht of e-mail.

# Een gedeeld netwerk openen
Tik op de andere telefoon op het bestand en open het met deze app.

## Als dat niet werkt
Sla het bestand eerst op. Importeer het daarna zoals op de pagina **Mesh-netwerk maken/importeren** staat.

# Je telefoons bijwerken
Een gedeeld netwerk is een kopie. Voeg je later apparaten toe of wijzig je groepen? Deel het dan opnieuw. Open het nieuwe bestand op de andere telefoon. De app zegt daar wat verloren gaat als je op **Vervangen** tikt, en wat behouden blijft als je op **Combineren** tikt. Zie je deze knop niet? Tik dan op **Vervangen**.

# Voordat je van telefoon wisselt
De back-up van je telefoon bevat je netwerken niet. Deel eerst elk netwerk en open het bestand op je nieuwe telefoon.`,
    },
  },
  backup: {
    title: 'Back-ups van netwerken',
    subtitle: 'Je netwerken veilig bewaren',
    description1: {
      title: 'Bestanden en cloud',
      text: `Deel een netwerk en bewaar het bestand op een veilige plek. Een netwerk met een gateway staat ook in je Linvo Cloud-account.`,
    },
  },
  range: {
    title: 'Bereik',
    subtitle: 'Hoe ver je netwerk reikt',
    description1: {
      title: 'Je netwerk vergroten',
      text: `Apparaten op netstroom sturen berichten door. Elk daarvan maakt je netwerk groter.`,
    },
  },
};
