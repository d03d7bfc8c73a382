/*
 * Stores files under bucket and key and speaks an object storage protocol with temporary
 * credentials, signed requests, uploads in parts and XML answers. The token route puts credentials
 * into `keys`, where checkSignature finds them for requests other than plain reads. Pictures can
 * also come through common/upload and land in the same `objects`. An upload in parts stays in
 * `uploads` until it is completed or cancelled, and only completing it makes an object. Other
 * areas can use checkStored to make sure that the addresses they receive lead to stored files.
 */
import express, { type Request, type Response } from 'express';
import { createHash, createHmac, randomUUID } from 'node:crypto';
import { Refusal, WholeAnswer } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const bucket = 'nuvarel-1250000000';
/**
 * Half an hour, in seconds like the `now` it is added to.
 */
const credentialSeconds = 1800;

/** Answers with an error in the storage protocol's own form. */
class StorageError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message: string = code,
  ) {
    super(message);
  }
}

/** Up to so many addresses with commas between them, each of which opens a file that was uploaded. */
export function checkStored({ data }: Hospital, addresses: unknown, most: number): string[] {
  // Splitting an empty text still gives one element, which the pattern below refuses, so at least
  // one file is needed.
  const all = String(addresses).split(',');
  if (all.length > most) throw new Refusal(1, `最多上传${most}个文件`);
  for (const address of all) {
    // An address with a query or a fragment doesn't match. The path is decoded because objects are
    // stored under their plain names: `/storage/b/a%20c.png` is looked up as `b/a c.png`.
    const [, path] = /^https?:\/\/[^/]+\/storage\/([^?#]+)$/.exec(address) ?? [];
    if (!path || !data.storage.objects.has(decodeURIComponent(path))) throw new Refusal(1, `文件不存在：${address}`);
  }
  return all;
}

/** Pictures through the doctor API, everything else straight into an object storage of buckets and keys. */
export function storage({ api, app, data }: Hospital): void {
  const { objects, uploads, keys } = data.storage;

  api.get('common/upload/token', { keys: ['type'] }, ({ doctor }) => {
    const now = Math.floor(Date.now() / 1000);
    const tmpSecretId = `AKID${randomUUID()}`;
    const tmpSecretKey = randomUUID();
    const sessionToken = randomUUID();
    const expiredTime = now + credentialSeconds;
    // The id goes out with the credentials and comes back as `q-ak`, which is how checkSignature
    // finds the secret again.
    keys.set(tmpSecretId, { secretKey: tmpSecretKey, sessionToken, expiredTime });
    return {
      bucket,
      bucketFolder: `/doctor/${doctor.id}`,
      region: 'ap-local',
      credentials: { tmpSecretId, tmpSecretKey, sessionToken },
      requestId: randomUUID(),
      startTime: now,
      expiredTime,
      expiration: new Date(expiredTime * 1000).toISOString(),
    };
  });

  api.post('common/upload', { as: 'multipart', keys: ['file'] }, ({ files, request }) => {
    const picture = files.file;
    // A missing file gives undefined here and is refused like a file of another type.
    if (!picture?.type.startsWith('image/')) throw new Refusal(1, '请上传图片');
    // The random part keeps pictures with the same name from overwriting each other.
    const path = `${bucket}/pictures/${randomUUID()}-${picture.name}`;
    objects.set(path, picture);
    return new WholeAnswer({ code: 0, msg: `http://${request.get('host')}/storage/${encodeURI(path)}` });
  });

  // Plain reads are answered at once. Everything else has to pass the signature and then the
  // checksum before respond may change anything.
  const answer = (request: Request, response: Response): void => {
    const path = decodeURIComponent(request.path.slice(1));
    // Express has already cut off `/storage`. The first slash ends the bucket, and later ones
    // belong to the key: `b/pictures/a.png` is bucket `b` with key `pictures/a.png`.
    const slash = path.indexOf('/');
    const place = { bucket: path.slice(0, slash), key: path.slice(slash + 1) };
    try {
      const query = queryOf(request);
      if (request.method === 'GET' && !query.has('uploads') && !query.has('uploadId')) {
        const object = objects.get(path);
        if (!object) throw new StorageError(404, 'NoSuchKey');
        response.type(object.type || 'application/octet-stream');
        sendRange(request, response, object.bytes);
        return;
      }
      checkSignature(request, `/${place.key}`);
      checkContent(request);
      respond(request, response, place);
    } catch (error) {
      // Only a StorageError becomes an XML answer; other errors go on to Express.
      if (!(error instanceof StorageError)) throw error;
      response.status(error.status);
      sendXml(response, 'Error', `${tag('Code', error.code)}${tag('Message', error.message)}`);
    }
  };
  // The parser takes bodies of every content type as raw bytes, because checksums and stored files
  // need them unchanged.
  app.use('/storage', express.raw({ type: () => true, limit: '50mb' }), answer);

  // The query decides what is meant: `uploads` starts an upload in parts or lists the open ones,
  // `uploadId` works on one of them, and with neither a PUT stores a whole object.
  function respond(request: Request, response: Response, place: { bucket: string; key: string }): void {
    const path = `${place.bucket}/${place.key}`;
    const query = queryOf(request);
    const id = query.get('uploadId');
    const names = `${tag('Bucket', place.bucket)}${tag('Key', place.key)}`;
    if (query.has('uploads')) {
      if (request.method === 'POST') {
        const newId = randomUUID();
        // The content type is noted now because the finished object takes it from this request,
        // not from those that bring the parts.
        uploads.set(newId, { key: path, type: request.get('content-type') ?? '', parts: new Map() });
        sendXml(response, 'InitiateMultipartUploadResult', `${names}${tag('UploadId', newId)}`);
        return;
      }
      // Uploads are kept under bucket and key together, so the prefix needs the bucket in front,
      // and the answer cuts it off again.
      const prefix = `${place.bucket}/${query.get('prefix') ?? ''}`;
      const found = [...uploads].filter(([, upload]) => upload.key.startsWith(prefix));
      const list = found.map(([uploadId, { key }]) =>
        inner('Upload', `${tag('Key', key.slice(place.bucket.length + 1))}${tag('UploadId', uploadId)}`),
      );
      sendXml(response, 'ListMultipartUploadsResult', `${tag('IsTruncated', 'false')}${list.join('')}`);
      return;
    }
    if (!id) {
      if (request.method !== 'PUT') throw new StorageError(405, 'MethodNotAllowed');
      objects.set(path, { type: request.get('content-type') ?? '', bytes: bodyOf(request) });
      response.set('ETag', etagOf(bodyOf(request))).end();
      return;
    }
    const upload = uploads.get(id);
    // An upload id used with a different key is answered like an unknown one.
    if (!upload || upload.key !== path) throw new StorageError(404, 'NoSuchUpload');
    switch (request.method) {
      case 'PUT':
        // Sending a part number again replaces the earlier bytes, so a client can repeat a part
        // that failed.
        upload.parts.set(Number(query.get('partNumber')), bodyOf(request));
        response.set('ETag', etagOf(bodyOf(request))).end();
        break;
      case 'GET': {
        const parts = [...upload.parts].map(([number, bytes]) =>
          inner('Part', `${tag('PartNumber', number)}${tag('ETag', etagOf(bytes))}${tag('Size', bytes.length)}`),
        );
        sendXml(response, 'ListPartsResult', `${names}${tag('IsTruncated', 'false')}${parts.join('')}`);
        break;
      }
      case 'POST': {
        // The parts are joined in the order of the client's list, not in that of their arrival. An
        // unknown number or a different ETag throws before `objects` or `uploads` change, so the
        // upload stays open for another try.
        const bytes = Buffer.concat(partsOf(bodyOf(request).toString()).map(({ number, etag }) => {
          const part = upload.parts.get(number);
          if (!part || etagOf(part) !== etag) throw new StorageError(400, 'InvalidPart');
          return part;
        }));
        objects.set(path, { type: upload.type, bytes });
        uploads.delete(id);
        sendXml(response, 'CompleteMultipartUploadResult', `${names}${tag('ETag', etagOf(bytes))}`);
        break;
      }
      case 'DELETE':
        uploads.delete(id);
        response.status(204).end();
        break;
      default:
        throw new StorageError(405, 'MethodNotAllowed');
    }
  }

  /** The signature covers verb, key, query and headers, so a client that asks for the wrong thing is found out. */
  function checkSignature(request: Request, key: string): void {
    // The header is written like a query string, with fields such as q-ak and q-signature, so the
    // same parser reads it. Without a header there is no q-ak, and the caller is refused below.
    const signed = new URLSearchParams(request.get('authorization'));
    const keysOfCaller = keys.get(signed.get('q-ak') ?? '');
    if (!keysOfCaller || keysOfCaller.sessionToken !== request.get('x-cos-security-token')) {
      throw new StorageError(403, 'InvalidAccessKeyId');
    }
    if (keysOfCaller.expiredTime * 1000 < Date.now()) throw new StorageError(403, 'AccessDenied', 'Credentials have expired');
    // Rebuilds the text the client signed from the names it listed, in its order: `a;b` with the
    // values `1` and `x y` becomes `a=1&b=x%20y`. A name that the request lacks counts with an
    // empty value.
    const listed = (name: string, valueOf: (key: string) => string) =>
      (signed.get(name) ?? '')
        .split(';')
        .filter(Boolean)
        .map((item) => `${item}=${encode(valueOf(decodeURIComponent(item)))}`)
        .join('&');
    // Parameter names are compared in small letters, so `uploadId` is found when the signature
    // lists it as `uploadid`.
    const query = new Map([...queryOf(request)].map(([name, value]) => [name.toLowerCase(), value]));
    // The empty last item makes the text end in a line break, which is part of what is hashed.
    const content = [
      request.method.toLowerCase(),
      key,
      listed('q-url-param-list', (name) => query.get(name) ?? ''),
      listed('q-header-list', (name) => request.get(name) ?? ''),
      '',
    ].join('\n');
    // Signing takes two steps: the secret signs the key time, and the resulting hex text is the
    // key that signs the sign time and the digest of the request. One differing character, even a
    // line break, changes the signature.
    const signKey = hmac(keysOfCaller.secretKey, signed.get('q-key-time') ?? '');
    const text = `sha1\n${signed.get('q-sign-time')}\n${createHash('sha1').update(content).digest('hex')}\n`;
    if (hmac(signKey, text) !== signed.get('q-signature')) throw new StorageError(403, 'SignatureDoesNotMatch');
  }
}

/** Players jump around in a film: they ask for a part of it. */
function sendRange(request: Request, response: Response, bytes: Buffer): void {
  response.set('Accept-Ranges', 'bytes');
  // Express gives a negative number for a range that can't be read or met and undefined where none
  // was asked for; both lead to the whole file. Of several ranges only the first is sent.
  const ranges = request.range(bytes.length);
  const range = Array.isArray(ranges) ? ranges[0] : undefined;
  if (range) response.status(206).set('Content-Range', `bytes ${range.start}-${range.end}/${bytes.length}`);
  // The end of a range is inclusive while that of subarray isn't: for 0-99 it takes subarray(0,
  // 100), 100 bytes.
  response.send(range ? bytes.subarray(range.start, range.end + 1) : bytes);
}

function checkContent(request: Request): void {
  // The checksum is optional and comes as base64, unlike the hex of the ETags.
  const expected = request.get('content-md5');
  if (expected && createHash('md5').update(bodyOf(request)).digest('base64') !== expected) {
    throw new StorageError(400, 'BadDigest');
  }
}

/**
 * The base only makes a relative address readable for URL; nothing but the query is used.
 */
const queryOf = (request: Request) => new URL(request.originalUrl, 'http://hospital').searchParams;
/** The parser leaves an empty object where there is no body. */
const bodyOf = (request: Request): Buffer => (Buffer.isBuffer(request.body) ? request.body : Buffer.alloc(0));
const hmac = (key: string, text: string): string => createHmac('sha1', key).update(text).digest('hex');
/**
 * The quotes are part of the ETag, so whatever is compared with it must have them too.
 */
const etagOf = (bytes: Buffer): string => `"${createHash('md5').update(bytes).digest('hex')}"`;
/**
 * encodeURIComponent leaves these five characters alone, but the signed text has them encoded: `(`
 * becomes `%28`.
 */
const encode = (text: string): string =>
  encodeURIComponent(text).replace(/[!'()*]/g, (char) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`);

/**
 * The ampersand has to go first, or those of `&lt;` and `&gt;` would be escaped a second time.
 */
const escapeXml = (text: string): string => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
/**
 * For content that is XML already; plain values go through `tag`, which escapes them.
 */
const inner = (name: string, content: string): string => `<${name}>${content}</${name}>`;
const tag = (name: string, value: string | number): string => inner(name, escapeXml(String(value)));

function sendXml(response: Response, name: string, content: string): void {
  response.type('application/xml').send(`<?xml version="1.0" encoding="UTF-8"?>${inner(name, content)}`);
}

function partsOf(xml: string): { number: number; etag: string }[] {
  return [...xml.matchAll(/<Part>(.*?)<\/Part>/gs)].map(([, part = '']) => ({
    number: Number(/<PartNumber>(\d+)</.exec(part)?.[1]),
    etag: (/<ETag>(.*?)</.exec(part)?.[1] ?? '').replaceAll('&quot;', '"'),
  }));
}
