/*
 * Pairs constants for device features with the records that describe them, and declares the
 * options for opening a page in a browser. The constants are marked as const, so their types are
 * the exact values and not just number or string. They have no recordName, so records.test.ts
 * passes over them. That test applies the in operator to the exports, which throws on a primitive,
 * so a constant exported from here has to be an object.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { boolean, decimal, longInteger, named, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

// Of what a phone can do. The names that two facilities use begin with the facility here.

export const ScanOrientation = { Landscape: 1, Portrait: 2, Adaptive: 3 } as const;
/**
 * The record name lacks the Rec of the export, which records.test.ts permits as an optional
 * ending.
 */
export const ScanOrientationRec = record('ScanOrientation', listRow);
export const CameraDirection = { FrontCamera: 1, BackCamera: 2 } as const;
export const CameraDirectionRec = record('CameraDirection', listRow);
export const StorageType = { Internal: 1, External: 2 } as const;
export const StorageTypeRec = record('StorageType', listRow);
export const StoragePersistency = { Temporary: 1, Persistent: 2 } as const;
export const StoragePersistencyRec = record('StoragePersistency', listRow);
export const ImageType = { GIF: 'GIF', BMP: 'BMP', JPG: 'JPG', PNG: 'PNG' } as const;
/**
 * Id is overridden after the spread, because the image types are identified by texts such as 'PNG'
 * and not by numbers.
 */
export const ImageTypeRec = record('ImageType', { ...listRow, Id: required(text()) });

const { Label, Order, Is_Active } = listRow;
export const Mobile_OperatingSystemRec = record('Mobile_OperatingSystem', { Label, Order, Is_Active });

export const Space = { None: 'None' } as const;
/**
 * Order is the field definition picked from listRow above, so that line has to come first.
 */
export const SpaceRec = record('Space', { Space: required(text()), Order });
export const Orientation = { Horizontal: 'Horizontal' } as const;
export const OrientationRec = single('Orientation', { Orientation: required(text()) });
export const ScrollbarStyleRec = single('ScrollbarStyle', { Style: required(text()) });
export const Color = { neutral0: 'neutral0' } as const;
export const ColorRec = single('Color', { Color: required(text()) });
export const PositionRec = single('Position', { Position: required(text()) });

export const AndroidPermission = { ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION' } as const;
export const AndroidPermissionRec = single('AndroidPermission', { Permission: required(text()) });
export const IntegerLiteralRec = single('IntegerLiteral', { Value: required(longInteger()) });

/**
 * The JSON names are in lower case or camel case, so MimeType is written as mimeType. The record
 * is called File, which keeps it apart from the FileRec of the ticket records.
 */
export const FileRec = record('File', {
  Name: named('name', text()),
  MimeType: named('mimeType', text()),
  Uri: named('uri', text()),
  Filesize: named('filesize', text()),
});

/**
 * Two facilities report errors of the same shape. Their full record names differ by the prefix
 * before the dot, since both end in Error.
 */
const error = { ErrorCode: text(), ErrorMessage: text() };
export const DeviceErrorRec = record('Device.Error', error);
export const BrightnessErrorRec = record('Brightness.Error', error);
export const LocationRec = record('Location', { Latitude: decimal(), Longitude: decimal() });

export const Target = {
  IN_APP_BROWSER: 'IN_APP_BROWSER',
  SYSTEM: 'SYSTEM',
  IN_APP_SYSTEM_BROWSER: 'IN_APP_SYSTEM_BROWSER',
} as const;
export const TargetRec = single('Target', { Target: required(text()) });

/**
 * The argument of boolean() is the default, so a new record has these three switches on.
 */
export const AndroidOptions = record('AndroidOptions', {
  Zoom: named('zoom', boolean(true)),
  Hardwareback: named('hardwareback', boolean(true)),
  ShouldPauseOnSuspend: named('shouldPauseOnSuspend', boolean(true)),
});

/**
 * BarsCollapsing and ReadersMode have no named() and so are not renamed, unlike the other fields.
 * Texts with an argument start with it: a new record has 'bottom' as its Toolbarposition.
 */
export const IOSOptions = record('IOSOptions', {
  Closebuttoncaption: named('closebuttoncaption', text()),
  Disallowoverscroll: named('disallowoverscroll', text()),
  Toolbar: named('toolbar', boolean(true)),
  EnableViewportScale: named('enableViewportScale', boolean()),
  AllowInlineMediaPlayback: named('allowInlineMediaPlayback', boolean()),
  KeyboardDisplayRequiresUserAction: named('keyboardDisplayRequiresUserAction', boolean(true)),
  SuppressesIncrementalRendering: named('suppressesIncrementalRendering', boolean()),
  Presentationstyle: named('presentationstyle', text('fullscreen')),
  Transitionstyle: named('transitionstyle', text('coververtical')),
  Toolbarposition: named('toolbarposition', text('bottom')),
  BarsCollapsing: boolean(),
  ReadersMode: boolean(),
});

/**
 * The two platform records are nested under the JSON names android and ios, each with its own
 * defaults. A new Options therefore holds location true, android.zoom true and ios.toolbar true
 * without a caller setting them.
 */
export const Options = record('Options', {
  Location: named('location', boolean(true)),
  Clearcache: named('clearcache', boolean(true)),
  Clearsessioncache: named('clearsessioncache', boolean(true)),
  MediaPlaybackRequiresUserAction: named('mediaPlaybackRequiresUserAction', boolean()),
  Android: named('android', AndroidOptions),
  Ios: named('ios', IOSOptions),
});

export const TextRec = single('TextRec', { Value: text() });
