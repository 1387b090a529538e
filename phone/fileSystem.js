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
  class Path {
    constructor(uri) {
      this.uri = uri;
    }
    validatePath() {}
    delete() {
      fs.rmSync(at(this.uri), { recursive: true });
    }
  }
  class FileSystemFile extends Path {
    get exists() {
      return fs.existsSync(at(this.uri)) && fs.statSync(at(this.uri)).isFile();
    }
    get size() {
      return fs.statSync(at(this.uri)).size;
    }
    get md5() {
      return this.exists
        ? createHash('md5')
            .update(fs.readFileSync(at(this.uri)))
            .digest('hex')
        : null;
    }
    copySync({ uri }) {
      copy(at(this.uri), at(uri));
    }
    async copy(to) {
      this.copySync(to);
    }
    async move({ uri }) {
      fs.renameSync(at(this.uri), at(uri));
      this.uri = uri;
    }
    write(content) {
      fs.writeFileSync(at(this.uri), content);
    }
    text = async () => fs.readFileSync(at(this.uri), 'utf8');
    bytes = async () => new Uint8Array(fs.readFileSync(at(this.uri)));
  }
  class FileSystemDirectory extends Path {
    get exists() {
      return fs.existsSync(at(this.uri)) && fs.statSync(at(this.uri)).isDirectory();
    }
    create() {
      fs.mkdirSync(at(this.uri), { recursive: true });
    }
    createFile(name) {
      return new FileSystemFile(join(this.uri, name));
    }
    listAsRecords() {
      const entries = fs.readdirSync(at(this.uri), { withFileTypes: true });
      return entries.map((entry) => ({ isDirectory: entry.isDirectory(), uri: `${this.uri}/${entry.name}` }));
    }
  }
  const FileSystem = {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    // With what the system keeps for itself.
    availableDiskSpace: 2 ** 30,
    addListener: () => ({ remove() {} }),
    async downloadFileAsync(url, { uri }, { headers }) {
      const content = headers
        ? headers.Authorization && device.downloads?.[url]
        : fs.readFileSync(join(__dirname, '../public', new URL(url, 'https://server').pathname));
      if (!content) throw new Error('response has status: 404');
      fs.writeFileSync(at(uri), content);
      return uri;
    },
    async pickDirectoryAsync() {
      const uri = 'file:///picked-folder/';
      fs.mkdirSync(at(uri), { recursive: true });
      return { uri };
    },
    FileSystemFile,
    FileSystemDirectory,
    FileSystemUploadTask: class {},
    FileSystemDownloadTask: class {},
  };
  const ExponentFileSystem = { getFreeDiskStorageAsync: async () => (device.isFull() ? 0 : 2 ** 30) };
  return { FileSystem, ExponentFileSystem };
};
