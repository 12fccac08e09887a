export { sigModelIds as MeshSigModel } from '@/bluetooth-mesh/values/sigModelIds';
