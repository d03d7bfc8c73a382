import { observable } from 'mobx';

/**
 * Pictures from the phone that can be read, which is as long as the app runs. Each has its address on the net once it is there,
 * so that it outlives the app, and a second try doesn't send it again.
 */
export const phonePictures = observable.map<string, string>();
