export default {
  title: 'Atualizar dispositivo',
  search: 'Procurando o dispositivo',
  successful: 'Atualização concluída',
  failure: 'Falha na atualização',
  location: 'Vá até o dispositivo',
  time: 'Aguarde a atualização',
  procedure_overview: 'Como funciona',
  search_hint: 'Aguarde até ele se conectar',
  successful_hint: 'Aproveite seu dispositivo atualizado!',
  failure_hint: 'O dispositivo não foi atualizado. Tente novamente.',
  toast_progress: 'Atualizando...',
  location_hint: 'Seu dispositivo está aqui: ',
  time_hint:
    'Isso leva cerca de dois minutos. Enquanto isso, o dispositivo pode desligar e ligar e não reage. Mantenha o aplicativo aberto.',
  news: {
    title: 'Novidades',
    hint: 'A versão {{to}} substitui a {{from}} e torna o dispositivo mais confiável. As configurações dele são mantidas.',
  },
  prepare: {
    title: 'Preparar o dispositivo',
    hint: 'O dispositivo entra sozinho no modo de atualização',
  },
  found: {
    title: 'Dispositivo encontrado',
    hint: 'Fique perto do dispositivo',
    unknown_name: 'Dispositivo desconhecido',
  },
  execute: {
    title: 'Atualizar firmware',
    bootloader: 'Atualizar firmware básico',
    hint: 'Aguarde até o firmware ser atualizado',
    bootloader_hint: 'Aguarde até o firmware básico ser atualizado',
  },
  placeholder: {
    title: 'Nenhum dispositivo encontrado',
    description: 'Não há dispositivos perto de você.',
  },
  complete_multiple: {
    room: 'Pronto!',
    button: 'Concluído',
    room_hint: 'Tudo atualizado: {{room}}',
    battery: {
      devices: 'Dispositivos a pilha',
      devices_hint: '{{done}} de {{total}} atualizados',
    },
    power: {
      devices: 'Dispositivos ligados à energia',
    },
  },
  fast: {
    successful: 'Já está atualizado',
    successful_hint: 'O dispositivo tem o firmware mais recente',
  },
  restore: {
    config: 'Restaurar configuração',
    config_hint: 'O dispositivo recebe de volta a configuração anterior',
  },
  migrate: {
    config: 'Atualizar configuração',
    config_hint: 'A configuração é adaptada ao novo firmware',
  },
  total: {
    title: 'Etapa atual',
    progress: 'Progresso total: {{percent}}',
    label: 'Dispositivos atualizados: {{done}} de {{total}}',
    update: {
      prepare_step: 'Preparar o dispositivo',
      bootloader_step: 'Atualizar firmware básico',
      firmware_step: 'Atualizar firmware',
    },
  },
  battery_label: {
    title: 'Dispositivos a pilha',
    description: 'Mantenha o dispositivo acordado: segure um dos botões até a atualização terminar.',
  },
  button: {
    start: 'Iniciar atualização',
  },
  provisioning: {
    title: 'Atualização necessária',
    subtitle: 'Atualize o dispositivo agora para que ele funcione bem e de forma confiável na sua rede.',
    button: 'Atualizar dispositivo',
  },
  settings: {
    title: 'Dispositivos em modo de atualização',
  },
  loading: {
    title: 'Atualizando o dispositivo',
    step1: 'Conectando ao dispositivo',
    step2: 'Atualizando o dispositivo',
    step3: 'Verificando a atualização',
  },
  success: {
    title: 'Atualização concluída!',
    description: 'O dispositivo foi atualizado',
  },
};
