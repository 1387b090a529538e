const { createHash } = require('node:crypto');
const fs = require('node:fs');
const { dirname, join } = require('node:path');

/** The native halves of the file system, within the device's folder. Downloads come from `public/`. */
module.exports = (device) => {
  const at = (uri) => {
    const path = uri.replace('file://', '');
    // The databases' folder is known by its true path.
    return path.startsWith(device.folder) ? path : join(device.folder, path);
  };
  function copy(from, to) {
    fs.mkdirSync(dirname(to), { recursive: true });
    fs.copyFileSync(from, to);
  }
  const ExponentFileSystem = {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    addListener: () => ({ remove() {} }),
    async getInfoAsync(uri, options) {
      if (!fs.existsSync(at(uri))) return { exists: false, isDirectory: false };
      const md5 = options.md5
        ? createHash('md5')
            .update(fs.readFileSync(at(uri)))
            .digest('hex')
        : undefined;
      return { exists: true, isDirectory: fs.statSync(at(uri)).isDirectory(), md5 };
    },
    makeDirectoryAsync: async (uri, { intermediates }) =>
      void fs.mkdirSync(at(uri), { recursive: intermediates }),
    readDirectoryAsync: async (uri) => fs.readdirSync(at(uri)),
    deleteAsync: async (uri, { idempotent }) => fs.rmSync(at(uri), { recursive: true, force: idempotent }),
    moveAsync: async ({ from, to }) => fs.renameSync(at(from), at(to)),
    copyAsync: async ({ from, to }) => copy(at(from), at(to)),
    readAsStringAsync: async (uri, { encoding = 'utf8' }) => fs.readFileSync(at(uri), encoding),
    async downloadAsync(url, to, { headers }) {
      const content = headers.Authorization && device.downloads?.[url];
      fs.writeFileSync(at(to), content ?? '');
      return { status: content ? 200 : 404 };
    },
    async downloadResumableStartAsync(url, to) {
      fs.copyFileSync(join(__dirname, '../public', new URL(url, 'https://server').pathname), at(to));
      return { status: 200 };
    },
  };
  class FileSystemFile {
    constructor(uri) {
      this.uri = uri;
    }
    validatePath() {}
    get exists() {
      return fs.existsSync(at(this.uri));
    }
    copySync({ uri }) {
      copy(at(this.uri), at(uri));
    }
    delete() {
      fs.rmSync(at(this.uri));
    }
  }
  const unused = {
    FileSystemDirectory: class {},
    FileSystemUploadTask: class {},
    FileSystemDownloadTask: class {},
  };
  return { ExponentFileSystem, FileSystem: { ...unused, FileSystemFile } };
};
