/**
 * Each line is split at its spaces, so exactly one must separate two emoji.
 */
export const AVATAR_EMOJI = [
  '🔥 🤓 😎 💀 😭 🗿 🧠 📚 🎧 ☕ 🎯 🚀 🥲 🙃 😏 🤡 👀 🤯 😴 🥱',
  '🤪 😤 🥳 🤩 🥺 😬 🤠 🧐 😇 🤔 🤌 ✌\ufe0f 🙌 🤘 👻 👽 🤖 👾 🐸 🐱',
  '🐼 🦊 🦉 🐢 🦄 🐧 🎒 ✏\ufe0f 📝 📖 📓 🎓 🧑\u200d🎓 🧑\u200d💻 💻 🔬 🧪 🧬 🔭 📊',
  '⏰ ⏳ 📅 ✍\ufe0f 💪 🏆 🥇 👑 💯 ⚡ ⭐ ✨ 🎉 🌙 🌈 🧋 🍕 🍜 🎮 🎨',
  '🎸 📸 🏀 ⚽ 🎵',
].flatMap((line) => line.split(' '));
