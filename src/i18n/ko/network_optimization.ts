/**
 * Offers, in Korean, to update connection settings for faster response.
 */
export default {
  title: '더 빠르게 연결할 수 있습니다',
  hint: '장치의 연결 설정을 업데이트하면 더 빠르고 안정적으로 반응합니다.',
  button: '네트워크 최적화',
};
