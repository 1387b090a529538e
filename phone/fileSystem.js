const { createHash } = require('node:crypto');
const fs = require('node:fs');
const { dirname, join } = require('node:path');

/**
 * Stands in for the native side of `expo-file-system`, within the device's folder. Downloads come from
 * `public/` or, if the request has headers, from `device.downloads`.
 */
module.exports = (device) => {
  const at = (uri) => {
    const path = uri.replace('file://', '');
    // The paths of databases already begin with the device's folder.
    return path.startsWith(device.folder) ? path : join(device.folder, path);
  };
  /**
   * Returns the path to copy or move to. Like Android's side, it throws if the folder is missing, or if the
   * file exists and `overwrite` isn't set.
   */
  function target({ uri }, { overwrite = false } = {}) {
    if (!fs.existsSync(dirname(at(uri)))) throw new Error('The destination does not exist');
    if (fs.existsSync(at(uri)) && !overwrite) throw new Error('The destination already exists');
    return at(uri);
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
    copySync(to, options) {
      fs.copyFileSync(at(this.uri), target(to, options));
    }
    async copy(to, options) {
      this.copySync(to, options);
    }
    async move(to, options) {
      fs.renameSync(at(this.uri), target(to, options));
      this.uri = to.uri;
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
    // Includes the space that the system reserves for itself, so it isn't 0 on a full phone.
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
