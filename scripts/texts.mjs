import { relative, sep } from 'node:path';
import { SyntaxKind } from 'typescript/ast';
import { API, TypeFlags } from 'typescript/sync';
import { importTypeScript, root } from './setup.mjs';

// Lists the texts that the app never uses. A key counts as used if a string in the code equals it, or if a
// template can produce it with the values that the types of its expressions allow.

const IS_READER = /^src\/(?!locales\/)(?!.*(\.test\.|\/testing\/))/;

const keysOf = (tree, path = '') =>
  Object.entries(tree).flatMap(([name, value]) =>
    typeof value === 'string' ? path + name.replace(/_(one|other)$/, '') : keysOf(value, `${path}${name}.`),
  );

const escaped = (text) => text.replace(/\W/g, '\\$&');

const api = new API({ cwd: root });
const [{ program, checker }] = api.createSnapshot({ openProjects: ['tsconfig.json'] }).getProjects();

/**
 * Returns a pattern of the texts that a value of the type can have. A plain `string` matches nothing, because
 * it could be any key.
 */
function patternOf(type) {
  if (type.isUnionType()) return `(?:${type.getTypes().map(patternOf).join('|')})`;
  if (type.isLiteralType()) return escaped(String(type.value));
  if (type.flags & TypeFlags.TypeParameter) return patternOf(checker.getBaseConstraintOfType(type));
  return type.flags & TypeFlags.Number ? '\\d+' : '(?!)';
}

const unread = new Set(keysOf((await importTypeScript('src/locales/en/index.ts')).catalogue));

function visit(node) {
  if (node.kind === SyntaxKind.LiteralType) return;
  if (node.kind === SyntaxKind.StringLiteral) unread.delete(node.text);
  if (node.kind === SyntaxKind.TemplateExpression) {
    const rest = node.templateSpans.map(
      ({ expression, literal }) => patternOf(checker.getTypeAtLocation(expression)) + escaped(literal.text),
    );
    const pattern = new RegExp(`^${escaped(node.head.text)}${rest.join('')}$`);
    for (const key of unread) if (pattern.test(key)) unread.delete(key);
  }
  node.forEachChild(visit);
}

for (const file of program.getSourceFileNames())
  if (IS_READER.test(relative(root, file).replaceAll(sep, '/'))) visit(program.getSourceFile(file));
api.close();

for (const key of unread) console.error(key);
// The loader of the catalogue would keep the process alive.
process.exit(unread.size ? 1 : 0);
