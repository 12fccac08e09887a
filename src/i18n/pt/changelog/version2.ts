/**
 * Maps each 2.x release to its Portuguese Markdown notes, newest first. Keys write the version
 * with underscores, since dots would not be valid in an unquoted key: 2.0.15 becomes v2_0_15.
 * Order follows the numbers, so v2_0_10 comes before v2_0_9, and a new release belongs at the top.
 * The text inside the backticks starts at the left margin on purpose of Markdown: four or more
 * leading spaces would turn a heading into a code block. The large releases 2.1.0 and 2.0.0 use
 * plain bullets, and 2.1.0 adds a second heading for firmware versions.
 */
export default {
  v2_1_6: `## 2.1.6
- Correção: o controle remoto mantém os botões de cena quando você conecta um canal a outro grupo
- Correção: dispositivos com pilha fraca voltam a aparecer na página inicial`,
  v2_1_5: `## 2.1.5
- Recurso: verificar a pilha de um dispositivo pelo menu dele
- Correção: agendamentos com transição personalizada mostram o tempo certo`,
  v2_1_4: `## 2.1.4
- Recurso: enviar seus próprios certificados para a conexão MQTT do gateway
- Correção: o gateway se conecta de novo quando a senha do WiFi muda
- Correção: os textos das configurações do dispositivo não são mais cortados`,
  v2_1_3: `## 2.1.3
- Recurso: escolher a disposição do interruptor de parede JUNG HOME
- Correção: mover vários dispositivos para outro cômodo está mais confiável`,
  v2_1_2: `## 2.1.2
- Correção: escanear um código QR duas vezes não baixa mais a rede duas vezes
- Correção: as cores das predefinições são iguais em todos os dispositivos`,
  v2_1_1: `## 2.1.1
- Recurso: ver para quantos grupos, cenas e agendamentos um dispositivo tem espaço
- Correção: adicionar um dispositivo não para mais quando o telefone bloqueia a tela
- Correção: os grupos de uma rede importada aparecem na hora`,
  v2_1_0: `## 2.1.0
- Novo painel com uma lista de tarefas para a instalação
- Resumo de todos os dispositivos e cômodos de uma rede
- Configuração rápida para interruptores de parede
- Ações separadas para pressionar, segurar e pressionar duas vezes um botão
- Suporte ao controle Eco com quatro botões de cena
- Suporte ao interruptor de móvel
- Suporte a sensores de móvel com pilha ou ligados à energia
- Suporte a interruptores de parede, tomadas e sensores de movimento JUNG HOME
- Suporte à ferragem para portas basculantes Plindo
- Suporte aos drivers de LED Quorell Mono e Quorell TW
- Ciclos de cores em três velocidades
- Alterar as predefinições da sua rede
- Escolher todos os favoritos em uma página
- Agendamentos com início e fim
- Agendamentos que ligam e desligam as luzes aos poucos
- Mover dispositivos para outro cômodo
- Atualizar todos os dispositivos de um cômodo, um após o outro
- Bloquear o aplicativo com um PIN
- Conexão MQTT para o gateway
- Novas páginas de ajuda

## Firmware
- Versão 5.1.15 para dispositivos Orvanta
- Versão 1.6.2 para dispositivos com ESP32`,
  v2_0_15: `## 2.0.15
- Correção: os interruptores de parede acordam mais rápido quando você salva novas configurações
- Correção: cenas excluídas somem dos favoritos`,
  v2_0_14: `## 2.0.14
- Novo: salvar suas cores e temperaturas de cor favoritas
- Correção: a roda de cores segue melhor o seu dedo`,
  v2_0_13: `## 2.0.13
- Recurso: configurar os sensores do Lighting Pad Lounge
- Correção: dispositivos renomeados mostram o novo nome em todos os lugares`,
  v2_0_12: `## 2.0.12
- Recurso: arquivar redes de que você não precisa no momento
- Correção: o aplicativo se conecta mais rápido depois que o Bluetooth é ligado`,
  v2_0_11: `## 2.0.11
- Recurso: mostrar a temperatura de cor das luzes na lista de dispositivos
- Correção: agendamentos perto da meia-noite rodam nos dias certos`,
  v2_0_10: `## 2.0.10
- Recurso: ligar a porta de sensor da caixa Zentrio no aplicativo
- Correção: reconfigurar uma caixa Zentrio mantém os nomes dos dispositivos dela`,
  v2_0_9: `## 2.0.9
- Funcionalidade: escolher o que suas luzes fazem após uma falta de energia
- Correção: o aplicativo pergunta antes de substituir uma rede importada de novo`,
  v2_0_8: `## 2.0.8
- Recurso: conectar o gateway por WiFi
- Correção: a barra de progresso de uma atualização não volta mais para trás`,
  v2_0_7: `## 2.0.7
- Recurso: adicionar interruptores EnOcean com o código QR deles
- Correção: grupos com muitos dispositivos ligam e desligam juntos`,
  v2_0_6: `## 2.0.6
- Recurso: novo logotipo luminoso da Orvanta na página inicial
- Correção: compartilhar uma rede funciona em todos os telefones Android`,
  v2_0_5: `## 2.0.5
- Recurso: suporte a luminárias de teto Rozize com branco ajustável
- Correção: as cenas também são salvas em dispositivos que antes estavam inacessíveis`,
  v2_0_4: `## 2.0.4
- Recurso: novo logotipo luminoso da Orvanta como ícone do aplicativo
- Correção: os cômodos mostram o número certo de dispositivos`,
  v2_0_3: `## 2.0.3
- Recurso: suporte a lâmpadas Tirsa
- Correção: regular com a roda de controle está mais suave`,
  v2_0_2: `## 2.0.2
- Recurso: escolher um tema claro ou escuro
- Correção: o teclado não cobre mais o nome de um dispositivo`,
  v2_0_1: `## 2.0.1
- Recurso: identificar um dispositivo antes de adicioná-lo
- Correção: redes do primeiro aplicativo mantêm os ícones dos cômodos`,
  v2_0_0: `## 2.0.0
- Um aplicativo completamente novo com um visual renovado
- Modo de instalação para instaladores e modo de controle para o dia a dia
- Cenas com dispositivos de todos os cômodos
- Agendamentos que ligam e desligam os dispositivos sozinhos
- Controle por voz com a Amazon Alexa e o Linvo Mesh Gateway`,
};
