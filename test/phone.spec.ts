import busboy from 'busboy';
import { playPhone } from './phone';
import { expect, start, test } from './sources';

const text = '{"id":9007199254740993,"days":{"9":"先","1":"后"},"note":"5 > 3\\n\\"好\\""}';

for (const platform of ['android', 'ios'] as const) {
  test(`${platform}: the text of an answer reaches the app unchanged, and what it sends the server`, async ({ page, hospital }) => {
    const phone = await playPhone(page, platform);
    const received: string[] = [];
    hospital.app.all('/plain', (request, response) => {
      const form = request.method === 'POST' && busboy({ headers: request.headers });
      if (form) {
        form.on('file', (_, file, { filename }) => file.on('data', (bytes: Buffer) => received.push(`${filename}: ${bytes.toString()}`)));
        request.pipe(form);
      }
      response.type('json').send(text);
    });
    await start(page, hospital);
    const answers = await page.evaluate(async (address) => {
      const { phoneFetch } = await window.source('/src/core/http/phoneFetch.ts');
      const form = new FormData();
      form.append('file', new File(['血压 120'], 'a.txt'));
      const all: string[] = [];
      for (const options of [{ method: 'GET' }, { method: 'DELETE' }, { method: 'POST', body: form }]) {
        all.push(await (await phoneFetch(address, options)).text());
      }
      return all;
    }, `${hospital.url}/plain`);
    expect(answers).toEqual([text, text, text]);
    expect(received).toEqual(['a.txt: 血压 120']);
    expect(phone.calls.some(({ name }) => name === 'Device.getId')).toBe(true);
  });
}
