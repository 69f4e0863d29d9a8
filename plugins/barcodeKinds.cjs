/** The encoders that `components/barcodes/barcodeSymbol.ts` names. */
const kinds = ['code128', 'qrcode', 'pdf417'];

/**
 * For Babel: leaves out of the barcode package the hundred kinds that the app never shows, and what only they use. Five
 * sixths of it go.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program) {
      const functions = new Map();
      for (const path of program.get('body')) {
        if (path.isFunctionDeclaration()) functions.set(path.node.id.name, path);
      }
      const lookup = functions.get('bwipp_lookup')?.node.body.body.find(types.isSwitchStatement);
      if (!lookup)
        throw new Error('The barcode package finds its encoders in another way: see barcodeKinds.cjs.');
      lookup.cases = lookup.cases.filter(({ test }) => !test || kinds.includes(test.value));

      const used = new Set();
      const use = (node) =>
        types.traverseFast(node, ({ type, name }) => {
          if (type !== 'Identifier' || used.has(name)) return;
          used.add(name);
          if (functions.has(name)) use(functions.get(name).node);
        });
      for (const { node } of program.get('body')) {
        if (!types.isFunctionDeclaration(node) && !types.isExportNamedDeclaration(node)) use(node);
      }
      use(functions.get('bwipp_lookup').node);
      use(functions.get('bwipp_encode').node);

      for (const path of program.get('body')) {
        if (path.isExportNamedDeclaration()) {
          path.node.specifiers = path.node.specifiers.filter(({ local }) => used.has(local.name));
        }
      }
      for (const [name, path] of functions) if (!used.has(name)) path.remove();
    },
  },
});
