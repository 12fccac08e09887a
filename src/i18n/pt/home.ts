export default {
  tabs_title: {
    dashboard: 'Início',
    project: 'Painel',
    scenes: 'Cenas',
    schedules: 'Agenda',
    groups: 'Grupos',
    settings: 'Configurações',
  },
  section_title: {
    sensors: 'Sensores',
    lights: 'Luzes',
    groups: 'Grupos',
    lights_and_motors: 'Luzes e motores',
    switches_and_remotes: 'Interruptores e controles',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Dispositivos ausentes: {{count}}',
    unnamed: 'um dispositivo desconhecido',
    description:
      'Este telefone perdeu os dados de: {{names}}.\nSe você tem um arquivo desta rede, importe-o novamente. Caso contrário, resete o que falta e adicione de novo.',
  },
  fab_button: {
    device: 'Adicionar dispositivo',
    group: 'Criar grupo',
    scene: 'Criar cena',
    network: 'Adicionar rede',
    schedule: 'Criar agendamento',
  },
};
