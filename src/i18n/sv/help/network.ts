export default {
  management: {
    title: 'Hantera nätverk',
    subtitle: 'Alla dina nätverk',
    description1: {
      title: 'Öppna, dela och glömma nätverk',
      text: `Öppna inställningarna och tryck på **Lämna** för att se alla dina nätverk. Där kan du öppna, dela, arkivera och glömma dem.`,
    },
  },
  share: {
    title: 'Dela nätverk',
    subtitle: 'Använd nätverket på flera telefoner',
    description1: {
      title: 'Dela ditt nätverk',
      text: `# Dela ett nätverk
Dela nätverket med alla som ska styra dina enheter.

1: Öppna inställningarna och tryck på **Dela**.
2: Välj hur du vill skicka filen, till exempel i ett meddelande eller mejl.

# Öppna ett delat nätverk
Tryck på filen på den andra telefonen och öppna den med den här appen.

## Om det inte fungerar
Spara filen först. Importera den sedan som det beskrivs på sidan **Skapa/importera Mesh-nätverk**.

# Håll telefonerna uppdaterade
Ett delat nätverk är en kopia. Om du senare lägger till enheter eller ändrar grupper delar du det igen. Öppna den nya filen på den andra telefonen. Appen säger vad som går förlorat om du trycker på **Ersätt** och vad som behålls om du trycker på **Kombinera**. Om du inte ser knappen trycker du på **Ersätt**.

# Innan du byter telefon
Telefonens egen säkerhetskopia innehåller inte dina nätverk. Dela varje nätverk först och öppna filen på den nya telefonen.`,
    },
  },
  backup: {
    title: 'Säkerhetskopiera nätverk',
    subtitle: 'Förvara dina nätverk säkert',
    description1: {
      title: 'Filer och moln',
      text: `Dela ett nätverk och förvara filen på en säker plats. Ett nätverk med gateway sparas också i ditt Linvo Cloud-konto.`,
    },
  },
  range: {
    title: 'Räckvidd',
    subtitle: 'Hur långt nätverket når',
    description1: {
      title: 'Gör nätverket större',
      text: `Nätdrivna enheter skickar meddelanden vidare. Var och en av dem gör nätverket större.`,
    },
  },
};
