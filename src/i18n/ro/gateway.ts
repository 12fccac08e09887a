export default {
  fully_configured: 'Gateway-ul tău este conectat la cloud',
  network_configuration: {
    title: 'Conectare la internet',
    info: 'Conectează gateway-ul la router cu un cablu de rețea',
    use_wifi: 'Folosește WiFi',
  },
  cloud: {
    settings_button: 'Setări cloud',
    connect: {
      info: 'Conectează gateway-ul la cloud ca să ai o copie sigură a rețelei și să o controlezi vocal cu Alexa',
      button: 'Conectează la cloud',
    },
  },
  link: {
    alexa: 'Leagă Alexa Skill',
    alexa_info:
      'Controlează-ți dispozitivele cu vocea și în rutinele Alexa. Ai nevoie de un cont Amazon și de aplicația Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Altă rețea',
    },
    password: {
      title: 'Parolă WiFi',
      placeholder: 'Parolă',
      button_connect: 'Conectează',
    },
    custom: {
      title: 'Altă rețea',
      ssid_placeholder: 'Numele rețelei',
    },
    connection: {
      title: 'Conectare la WiFi',
      info: 'Gateway-ul se conectează la rețeaua WiFi',
    },
    timeout: {
      title: 'Nicio conexiune la rețeaua WiFi',
      subtitle: 'Verifică parola rețelei și încearcă din nou.',
      retry: 'Încearcă din nou',
    },
  },
  not_logged_in: {
    title: 'Conectare la cloud',
    info: 'Aproape gata!\nConectează gateway-ul la Linvo Cloud pentru copii sigure și control vocal.',
    button: 'Conectează la cloud',
  },
  elsewhere:
    'Dacă acest gateway este conectat la alt cont, acel cont îl va pierde când îl conectezi la contul tău.',
  configuring: {
    title: 'Conectare la cloud',
    info: 'Gateway-ul se conectează la cloud',
  },
  configuration_success: {
    title: 'Gata!',
    info: 'Gateway-ul este configurat și gata de folosit',
  },
  mqtt: {
    saved: { title: 'Salvat', description: 'Setările MQTT au fost salvate' },
    menu: 'Configurează MQTT',
    title: 'Setări MQTT',
    delete_settings: 'Șterge setările',
    delete: {
      title: 'Ștergi setările MQTT?',
      text: 'Aplicația uită aceste setări și certificate. Gateway-ul le folosește în continuare până salvezi altele noi.',
    },
    incomplete_login: 'Introdu numele de utilizator și parola lui',
    too_long: 'Acest text este prea lung pentru gateway',
    url: 'URL MQTT',
    root_topic: 'Topic rădăcină',
    client_id: 'ID client',
    auth: 'Autentificare',
    username: 'Nume de utilizator',
    password: 'Parolă',
    server_certificate: 'Certificat server',
    upload_server_certificate: 'Încarcă certificatul serverului',
    client_certificate: 'Certificat client',
    upload_client_certificate: 'Încarcă certificatul clientului',
    client_key: 'Cheie client',
    upload_client_key: 'Încarcă cheia clientului',
    upload: {
      progress: 'Se încarcă fișierul',
      success: {
        title: 'Fișier încărcat',
        description: 'Gateway-ul a primit fișierul',
      },
      error: {
        title: 'Încărcarea nu a reușit',
        description: 'Gateway-ul nu a primit fișierul. Te rugăm să încerci din nou.',
        unfit:
          'Gateway-ul nu poate folosi acest fișier. Alege un certificat sau o cheie în format PEM, fără parolă.',
        retry_button: 'Încearcă din nou',
      },
    },
  },
};
