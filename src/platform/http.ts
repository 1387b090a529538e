export interface HttpRequest extends Pick<RequestInit, 'method' | 'credentials' | 'signal'> {
  headers: Readonly<Record<string, string>>;
  body?: string | ArrayBuffer;
  /** Called when a part of the request was sent, or a part of the response received. */
  onProgress(): void;
}

export interface HttpAnswer {
  readonly status: number;
  readonly text: string;
  header(name: string): string | null;
}

/** Doesn't use `fetch`, which reports no progress of an upload, and doesn't compress texts on Android. */
export const send = (url: string, { headers, body, signal, onProgress, ...request }: HttpRequest) =>
  new Promise<HttpAnswer>((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    xhr.open(request.method ?? 'GET', url);
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value);
    xhr.withCredentials = request.credentials === 'include';
    xhr.onreadystatechange = xhr.upload.onprogress = onProgress;
    xhr.onload = () =>
      resolve({
        status: xhr.status,
        text: xhr.responseText,
        header: (name) => xhr.getResponseHeader(name),
      });
    xhr.onerror = xhr.onabort = () => reject(new TypeError('No answer came'));
    signal?.addEventListener('abort', () => xhr.abort());
    xhr.send(body);
  });
