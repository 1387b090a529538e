/**
 * The icons on offer for a group, split at the spaces into one flat list.
 */
export const DEFAULT_GROUP_ICON = '📚';

export const GROUP_ICONS = [
  '📚 🎯 🔥 🧠 🚀 ⭐ 💪 🌙 🏆 👑',
  '💯 ⚡ ✨ 🎓 🎒 📖 ✏\ufe0f 📝 🧪 🔬',
  '🧬 💻 💡 📈 🦉 🐼 🦊 🐸 👾 🤖',
  '🎮 🎧 ☕ 🧋 🍕 🌈 🌊 🏀',
].flatMap((line) => line.split(' '));
