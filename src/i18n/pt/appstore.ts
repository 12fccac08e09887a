/**
 * Holds the Portuguese store listing: a long and a short description, release notes and eight
 * image captions. The long description is a template literal, so its line breaks, blank lines and
 * leading hyphens are part of the text, and indenting those lines to match the code would put
 * spaces into the listing. The release notes are an ordinary quoted string and need \n for each
 * break. They send the reader to "Histórico de versões" in the app, so that wording has to match
 * the label shown there.
 */
export default {
  description: `O Orvanta Linvo Mesh reúne suas luzes, seus móveis e interruptores em um só aplicativo.

CONTROLE TUDO COM UM TOQUE
- Ligue, desligue e regule as luzes, e escolha o tom de branco e a cor
- Controle cômodos e grupos inteiros de uma vez
- Salve seus momentos favoritos como cenas
- Deixe os agendamentos ligarem e desligarem seus dispositivos

SUA CASA CONFIGURADA EM MINUTOS
- Adicione dispositivos passo a passo, sem ferramentas
- Escolha o que seus interruptores, controles e sensores comandam
- Compartilhe sua rede com a família

CONFIÁVEL E SEGURO
- Funciona por Bluetooth Mesh, sem internet nem nuvem
- Todas as mensagens são criptografadas
- Bloqueie o aplicativo com um PIN para proteger sua rede contra alterações

MAIS COM O GATEWAY
Conecte sua rede ao Linvo Cloud com o Linvo Mesh Gateway e controle seus dispositivos por voz com a Amazon Alexa.

Para usar este aplicativo, você precisa de dispositivos da ORVANTA ou de um dos nossos parceiros.`,
  description_short: 'Luzes, móveis e interruptores em um só aplicativo',
  release_notes:
    'Olá!\nObrigado por usar o Orvanta Linvo Mesh. Esta versão deixa o aplicativo mais rápido e confiável.\nTodas as novidades estão no aplicativo, em Histórico de versões.',
  images: {
    img1: 'Controle sua casa com um toque',
    img2: 'O clima certo para cada momento',
    img3: 'Todos os cômodos de relance',
    img4: 'Cores e tons de branco do seu jeito',
    img5: 'Os agendamentos trabalham por você',
    img6: 'Adicione dispositivos passo a passo',
    img7: 'Interruptores e sensores que fazem o que você quer',
    img8: 'Controle por voz com a Amazon Alexa',
  },
};
