/** Jest loads modules as Node once did, which has no `import()` there: a later `require` stands in its place. */
module.exports = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(%%module%%))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(later({ module: parentPath.node.arguments[0] }));
      },
    },
  };
};
